namespace com.stonecrow.vyr.entities.battle;

/// <summary>A bar that shows the count of a quest.</summary>
public sealed partial class ProgressBar : StoneCrowSerializable
{
    public int Amount { get; set; }
    public int Header { get; set; }
    public int Hint { get; set; }
    public bool ShowValue { get; set; }
    public int Side { get; set; }
    public bool ValueHint { get; set; }
}
