namespace com.stonecrow.vyr.entities.uw;

public partial class UWEButtonSocial : UWEButton
{
    public override int EntityType => 99;

    public string Icon { get; set; }
}
