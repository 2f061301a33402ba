namespace com.stonecrow.vyr.entities;

public partial class ClanMedal : Medal
{
}
