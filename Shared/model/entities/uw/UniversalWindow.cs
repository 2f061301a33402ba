namespace com.stonecrow.vyr.entities.uw;

/// <summary>A window that the server defines completely.</summary>
public partial class UniversalWindow : PlainRecord
{
    public const sbyte ALIGN_LEFT = 0;
    public const sbyte ALIGN_RIGHT = 1;
    public const sbyte ALIGN_CENTER = 2;

    public int wId { get; set; }
    public int Width { get; set; }
    public int Height { get; set; }
    public bool Cached { get; set; }
    public bool CloseByTapBeside { get; set; }
    public UWBackground Background { get; set; }
    public List<UWElement> Elements { get; set; }

    /// <summary>A deep copy, which can be changed without touching this definition.</summary>
    public UniversalWindow cloneMe() => new()
    {
        wId = wId,
        Width = Width,
        Height = Height,
        Cached = Cached,
        CloseByTapBeside = CloseByTapBeside,
        Background = Background?.cloneMe(),
        Elements = Elements?.ConvertAll(element => element.cloneMe()),
    };
}
