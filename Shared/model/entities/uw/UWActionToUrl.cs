namespace com.stonecrow.vyr.entities.uw;

public partial class UWActionToUrl : UWAction
{
    public override int EntityType => 103;

    public string Url { get; set; }
}
