namespace com.stonecrow.vyr.entities.uw;

public partial class UWActionInGame : UWAction
{
    public override int EntityType => 102;

    public string Location { get; set; }
}
