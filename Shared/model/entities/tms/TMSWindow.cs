namespace com.stonecrow.vyr.entities.tms;

/// <summary>A message box that the server defines: a column of headers, texts and rows of buttons.</summary>
public partial class TMSWindow : PlainRecord
{
    public TMSWindow()
    {
    }

    public TMSWindow(int width, TMSBlock[] blocks)
    {
        Width = width;
        Blocks = blocks;
    }

    public int Width { get; set; }
    public TMSBlock[] Blocks { get; set; }
}
