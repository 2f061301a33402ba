/*
 * A header line in a TMSWindow, with its own font size and alignment.
 */
namespace com.stonecrow.vyr.entities.tms;

public partial class TMSBlockHeader : TMSBlock
{
    public TMSBlockHeader()
    {
    }

    public TMSBlockHeader(string text, int fontSize, int alignment)
    {
        Text = text;
        FontSize = fontSize;
        Alignment = alignment;
    }

    public override int EntityType => EntityTypes.TMS_BLOCK_HEADER;

    public string Text { get; set; }
    public int FontSize { get; set; }
    /// <summary>
    /// Takes a TMSTextAlignment value, 1 to 3; an unset 0 is none of them.
    /// </summary>
    public int Alignment { get; set; }
}
