namespace com.stonecrow.vyr.entities.uw;

public partial class UWActionToUW : UWAction
{
    public override int EntityType => 104;

    public int wId { get; set; }
}
