/*
 * Describes a window's background by two alignments and a list of image addresses.
 */
namespace com.stonecrow.vyr.entities.uw;

public partial class UWBackground : PlainRecord
{
    public sbyte hAlign { get; set; }
    public sbyte vAlign { get; set; }
    public List<string> Url { get; set; }

    /// <summary>
    /// ToList gives the copy its own list; a null Url stays null.
    /// </summary>
    public UWBackground cloneMe() => new() { hAlign = hAlign, vAlign = vAlign, Url = Url?.ToList() };
}
