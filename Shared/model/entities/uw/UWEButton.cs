namespace com.stonecrow.vyr.entities.uw;

public partial class UWEButton : UWElement
{
    public override int EntityType => 97;

    public UWAction Action { get; set; }
    public bool EffectEnabled { get; set; }
    public bool Pause { get; set; }
    public string Text { get; set; }
    public sbyte bType { get; set; }
}
