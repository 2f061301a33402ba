namespace com.stonecrow.vyr.entities;

public partial class Stub : StoneCrowSerializable
{
}
