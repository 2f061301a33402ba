/*
 * Holds the settings of a progress bar as plain properties; no setter checks or limits a value.
 */
namespace com.stonecrow.vyr.entities.battle;

public partial class ProgressBar : StoneCrowSerializable
{
    public int Amount { get; set; }
    public int Header { get; set; }
    public int Hint { get; set; }
    public bool ShowValue { get; set; }
    public int Side { get; set; }
    public bool ValueHint { get; set; }
}
