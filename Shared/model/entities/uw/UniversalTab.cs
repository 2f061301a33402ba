/*
 * Describes a sale page tab: its icon, its date, its image addresses and the action attached to
 * it.
 */
namespace com.stonecrow.vyr.entities.uw;

/// <summary>A tab of the sale page.</summary>
public partial class UniversalTab : PlainRecord
{
    /// <summary>
    /// An IconType left unset is 0 and therefore means the sale icon.
    /// </summary>
    public const sbyte ICON_TYPE_SALE = 0;
    public const sbyte ICON_TYPE_HINT = 1;

    public int tId { get; set; }
    public UWAction Action { get; set; }
    public DateTime Dt { get; set; }
    public string Icon { get; set; }
    public List<string> Url { get; set; }
    public bool OpenWhileNew { get; set; }
    public bool RemoveIfOpened { get; set; }
    public bool ShowEffect { get; set; }
    /// <summary>
    /// Dt cannot be null, so the absence of a date needs its own flag.
    /// </summary>
    public bool NoDate { get; set; }
    public sbyte IconType { get; set; }
}
