/*
 * Turns a string of tagged runs into child widgets, one for each picture and one for each line's
 * piece of a text. FillAll drops the old widgets and splits the content into paragraphs and runs,
 * and AddRun sends each run to AddPicture or AddText. Both create widgets through AddUnit and hand
 * them to Place, which moves x on; EndLine sets the vertical positions once the line's tallest
 * unit is known. A widget needs its final size before Place, because x grows by its width.
 */
namespace com.stonecrow.vyr.gui;

public delegate void ClickRichUnit(string? message);

/// <summary>
/// Lays out runs of text, icons and pictures as lines of one width, from its own place to the right and down:
/// <c>&lt;font&gt;Costs &lt;/font&gt;&lt;icon&gt;ico_gold@atlas@24@24&lt;/icon&gt;&lt;texture&gt;path@64@64&lt;/texture&gt;</c>.
/// A run that ends in <c>&lt;/link&gt;</c>, <c>&lt;/iconClick&gt;</c> or <c>&lt;/textureClick&gt;</c> reports clicks, with a further field as the message.
/// </summary>
public class LoomRichContentLabel : SceneComponent
{
    private const char splitSign = '@';

    /// <summary>
    /// These only separate the runs; what a run becomes is decided by its closing tag.
    /// </summary>
    private static readonly string[] splitForStart = ["<font>", "<icon>", "<texture>"];

    /// <summary>
    /// When a run holds several of these tags, the first entry in this order wins and the other
    /// tags stay in the content.
    /// </summary>
    private static readonly (string Tag, ContentType Type)[] ends =
    [
        ("</font>", ContentType.text), ("</link>", ContentType.textCanClick), ("</icon>", ContentType.icon), ("</iconClick>", ContentType.iconCanClick),
        ("</texture>", ContentType.texture), ("</textureClick>", ContentType.textureCanClick),
    ];

    public ClickRichUnit? OnClick;

    private readonly List<UIWidget> units = [];
    private readonly List<UIWidget> line = [];
    [FromTemplate] private string Content = "";
    [FromTemplate] private int Width = 500;
    [FromTemplate] private int DefaultFontSize = 20;
    [FromTemplate] private Color DefaultColor = Color.White;
    [FromTemplate] private float spaceX, spaceY;
    private float x;

    public enum ContentType { none, text, textCanClick, icon, iconCanClick, texture, textureCanClick, newLine }

    public float TotalHeight { get; private set; }

    public string SetContent { get => Content; set => Change(ref Content, value); }

    public int SetWdith { get => Width; set => Change(ref Width, value); }

    public int SetDefaultFontSize { get => DefaultFontSize; set => Change(ref DefaultFontSize, value); }

    public string SetDefaultColor { set => Change(ref DefaultColor, LoomTools.ParseColor(value, 1)); }

    public void FillAll()
    {
        ClearOld();
        foreach (string paragraph in Content.Split('\n'))
        {
            foreach (string run in paragraph.Split(splitForStart, StringSplitOptions.RemoveEmptyEntries))
                AddRun(run);
            EndLine();
        }
    }

    /// <summary>
    /// Lays everything out again at once, even for an equal value, so setting three properties
    /// builds the widgets three times.
    /// </summary>
    private void Change<T>(ref T setting, T value)
    {
        setting = value;
        FillAll();
    }

    private void ClearOld()
    {
        foreach (var unit in units)
            SceneObject.DestroyNow(unit.SceneObject);
        units.Clear();
        TotalHeight = 0;
    }

    private void AddRun(string run)
    {
        // Without a closing tag this gives the default, type none, and the run is shown as plain
        // text.
        var (tag, type) = Array.Find(ends, end => run.Contains(end.Tag));
        string content = type == ContentType.none ? run : run.Replace(tag, "");
        string[] fields = content.Split(splitSign);
        if (type is ContentType.icon or ContentType.iconCanClick)
        {
            if (AddPicture<UISprite>("icon", fields, 2, type == ContentType.iconCanClick).IsAlive(out var sprite))
                sprite.SpriteName = fields[0];
        }
        else if (type is ContentType.texture or ContentType.textureCanClick)
        {
            if (AddPicture<UITexture>("texture", fields, 1, type == ContentType.textureCanClick).IsAlive(out var picture) && fields[0] != "")
                ResourceMgr.Instance.LoadAssetAsync(fields[0], loaded => picture.MainTexture = loaded as Texture);
        }
        else
            AddText(content, type == ContentType.textCanClick);
    }

    /// <param name="sizeAt">The field that holds the width; height and message follow it.</param>
    private T? AddPicture<T>(string name, string[] fields, int sizeAt, bool isClickable)
        where T : UIWidget
    {
        // Too few fields drop the run silently, an unreadable size drops it with a log entry. The
        // widget is made only after both checks, so a dropped run leaves none behind.
        if (fields.Length < sizeAt + 2)
            return null;
        if (!int.TryParse(fields[sizeAt], out int width) || !int.TryParse(fields[sizeAt + 1], out int height))
        {
            EngineLog.Write(LogKind.Error, "RichIcon 构造函数出错  content ：" + string.Join(splitSign, fields), this);
            return null;
        }
        var picture = AddUnit<T>(name);
        (picture.Width, picture.Height) = (width, height);
        // With a width of 500 and x at 480, a picture of 24 would reach 504 and starts a new line.
        // On an empty line even a wider one stays.
        if (x > 0 && x + width > Width)
            EndLine();
        Place(picture, isClickable, fields.ElementAtOrDefault(sizeAt + 2));
        return picture;
    }

    private void AddText(string rest, bool isClickable)
    {
        string style = "";
        while (rest != "")
        {
            var label = AddUnit<UILabel>("Lable");
            (label.FontSize, label.Color, label.UsesFloatSpacing, label.FloatSpacingX) = (DefaultFontSize, DefaultColor, true, spaceX);
            label.Overflow = LabelOverflow.ResizeFreely;
            // FitText writes trial texts into the label to measure them, so font and spacing are
            // set before it and the real text after.
            int length = FitText(label, rest);
            label.Text = style + rest[..length];
            style = TextMarkup.StyleOf(label.Text);
            // Clickable text reports null as its message.
            Place(label, isClickable, null);
            rest = rest[length..].TrimStart(' ');
            if (rest != "")
                EndLine();
        }
    }

    /// <summary>How much of a text the line still takes: whole words where there are any, and on an empty line at least a letter.</summary>
    private int FitText(UILabel label, string text)
    {
        int fitting = 0;
        // Halves the range between a length that fits and one that doesn't. If 4 of 10 letters
        // fit, the pair goes from 0, 11 to 0, 5, then 2, 5, then 3, 5 and ends at 4, 5.
        for (int tooLong = text.Length + 1; fitting + 1 < tooLong;)
        {
            int middle = (fitting + tooLong) / 2;
            label.Text = TextMarkup.Strip(text[..middle]);
            (fitting, tooLong) = x + label.Width <= Width ? (middle, tooLong) : (fitting, middle);
        }
        if (fitting == text.Length)
            return fitting;
        int blank = text.LastIndexOf(' ', fitting);
        // Breaks at the last blank, else moves a text with a later blank to the next line whole,
        // else cuts between letters. An empty line never gets 0, or the loop in AddText would not
        // end.
        return blank >= 0 && (blank > 0 || x > 0) ? blank : x > 0 && text.Contains(' ') ? 0 : Math.Max(fitting, x > 0 ? 0 : 1);
    }

    private T AddUnit<T>(string name)
        where T : UIWidget
    {
        var unit = LoomTools.AddChild<T>(SceneObject);
        (unit.Name, unit.Pivot) = (name, UIPivot.TopLeft);
        units.Add(unit);
        return unit;
    }

    private void Place(UIWidget unit, bool isClickable, string? message)
    {
        unit.SetLocalPositionX(x);
        x += unit.Width;
        line.Add(unit);
        if (!isClickable)
            return;
        unit.SceneObject.AddComponent<BoxCollider>();
        unit.FitsCollider = true;
        PointerListener.Of(unit.SceneObject).Click = _ => OnClick?.Invoke(message);
    }

    /// <summary>What is lower than the line stands in its middle.</summary>
    private void EndLine()
    {
        int height = line.Count > 0 ? line.Max(unit => unit.Height) : 0;
        foreach (var unit in line)
            unit.SetLocalPositionY(-TotalHeight - (height - unit.Height) / 2f);
        TotalHeight += height + spaceY;
        x = 0;
        line.Clear();
    }
}
