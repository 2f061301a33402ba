namespace com.stonecrow.vyr.entities;

public partial class ProfileMedal : Medal
{
}
