namespace com.stonecrow.vyr.entities.tms;

/// <summary>How the text of a block is aligned.</summary>
public static class TMSTextAlignment
{
    public const int ALIGNMENT_LEFT = 1;
    public const int ALIGNMENT_CENTER = 2;
    public const int ALIGNMENT_RIGHT = 3;
}
