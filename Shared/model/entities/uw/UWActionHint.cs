namespace com.stonecrow.vyr.entities.uw;

public partial class UWActionHint : UWAction
{
    public override int EntityType => 108;

    public string Hint { get; set; }
}
