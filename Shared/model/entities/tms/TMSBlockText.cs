/*
 * A body text in a TMSWindow, with the same properties as a header and told apart by EntityType.
 */
namespace com.stonecrow.vyr.entities.tms;

public partial class TMSBlockText : TMSBlock
{
    public TMSBlockText()
    {
    }

    public TMSBlockText(string text, int fontSize, int alignment)
    {
        Text = text;
        FontSize = fontSize;
        Alignment = alignment;
    }

    public override int EntityType => EntityTypes.TMS_BLOCK_TEXT;

    public string Text { get; set; }
    public int FontSize { get; set; }
    /// <summary>
    /// Takes a TMSTextAlignment value from 1 to 3.
    /// </summary>
    public int Alignment { get; set; }
}
