/*
 * Composes an emblem from three elements and one int colour. The elements share a type, so only
 * the argument order keeps background, border and icon apart.
 */
namespace com.stonecrow.vyr.entities;

public partial class ClanEmblem : PlainRecord
{
    public ClanEmblem()
    {
    }

    public ClanEmblem(ClanEmblemElement background, ClanEmblemElement border, ClanEmblemElement icon, int color)
    {
        Background = background;
        Border = border;
        Icon = icon;
        Color = color;
    }

    public ClanEmblemElement Background { get; set; }
    public ClanEmblemElement Border { get; set; }
    public ClanEmblemElement Icon { get; set; }
    public int Color { get; set; }
}
