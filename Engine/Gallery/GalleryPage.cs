/*
 * Lets the user browse the templates by mouse or keys. Open must come first: it takes the stage,
 * builds a row for each GalleryEntry and chooses the first. The toggles themselves hold the
 * choice; when one is switched on, its callback calls Show, which hands the stage the same options
 * as the command line would. Fit keeps the stage beside the column and above the footer whenever
 * the window changes.
 */
namespace Engine;

/// <summary>The list of all templates. The chosen one is shown beside it, as the command would show it alone.</summary>
internal sealed class GalleryPage : SceneComponent
{
    public const string Template = "gallery";

    const float FirstRepeat = 0.4f, NextRepeat = 0.1f;

    readonly List<UIToggle> rows = [];

    [FromTemplate] Camera eye = null!;
    [FromTemplate] UIWidget column = null!;
    [FromTemplate] UIWidget footer = null!;
    [FromTemplate] UIScrollView list = null!;
    [FromTemplate] SceneObject heading = null!;
    [FromTemplate] SceneObject row = null!;
    [FromTemplate] UILabel caption = null!;
    [FromTemplate] UILabel command = null!;

    GalleryStage? stage;
    /// <summary>
    /// Real time before which a held key does not step again.
    /// </summary>
    float nextStep;

    public void Open(GalleryStage stage)
    {
        this.stage = stage;
        Display.Resized += Fit;
        Fit();
        string last = "";
        foreach (GalleryEntry entry in GalleryEntry.FindAll())
        {
            // One heading per group is enough, because FindAll sorts the entries by group and
            // heading.
            if (entry.Heading != last)
                Add(heading).GetComponent<UILabel>()!.Text = last = entry.Heading;
            AddRow(entry);
        }
        rows[0].Value = true;
    }

    protected override void OnUpdate()
    {
        if (Input.KeyDown(KeyCode.Escape))
            Close();
        // -1 if none is chosen: Down then takes the first row, and Up does nothing.
        int chosen = rows.FindIndex(row => row.Value);
        if (IsStepping(KeyCode.Down))
            Choose(chosen + 1);
        else if (IsStepping(KeyCode.Up))
            Choose(chosen - 1);
        else if (Input.KeyDown(KeyCode.Enter) && chosen >= 0)
            Callback.Run(rows[chosen].Changed, this);
    }

    void Close() => GameLoop.Quit();

    void Fit()
    {
        UIRoot root = UIRoot.Main!;
        eye.OrthographicSize = root.ActiveHeight / 2;
        // A column 320 wide in a root of 1280 leaves the stage the share from 0.25 to 1. The cast
        // prevents a division of whole numbers.
        float left = column.Width / (float)root.ManualWidth, bottom = footer.Height / root.ActiveHeight;
        stage!.Area = new(left, bottom, 1 - left, 1 - bottom);
        list.RestrictWithinBounds(true);
    }

    void AddRow(GalleryEntry entry)
    {
        SceneObject added = Add(row);
        added.GetComponentInChildren<UILabel>()!.Text = entry.Title;
        UISprite icon = added.Transform.Find("icon")!.GetComponent<UISprite>()!;
        bool isModel = entry.Icon == entry.Name;
        (icon.Atlas, icon.SpriteName) = (isModel ? ModelIcons.Atlas : SpriteAtlas.Default, entry.Icon);
        if (!isModel)
            icon.Transform.LocalScale = new(0.65f);
        UIToggle toggle = added.GetComponent<UIToggle>()!;
        // Runs for a row that is switched off as well, which must not show its entry.
        toggle.Changed = () =>
        {
            if (toggle.Value)
                Show(entry);
        };
        rows.Add(toggle);
    }

    SceneObject Add(SceneObject template)
    {
        SceneObject added = LoomTools.AddChild(list.SceneObject, template)!;
        added.SetActive(true);
        return added;
    }

    void Show(GalleryEntry entry)
    {
        caption.Text = entry.Title;
        command.Text = $"./run gallery {entry.Name}";
        // Without a file for a shot the stage also repeats effects.
        stage!.Show(new GalleryOptions([entry.Name, "--fill", "6"]));
    }

    /// <summary>Goes on while the key is held.</summary>
    bool IsStepping(KeyCode key)
    {
        bool isFirst = Input.KeyDown(key);
        // A key pressed at 10.0 steps at once, then from 10.4 on and, while held, about every 0.1
        // seconds.
        if (!isFirst && (!Input.KeyHeld(key) || Clock.RealTime < nextStep))
            return false;
        nextStep = Clock.RealTime + (isFirst ? FirstRepeat : NextRepeat);
        return true;
    }

    void Choose(int index)
    {
        // The list does not wrap around at its ends.
        if (index < 0 || index >= rows.Count)
            return;
        rows[index].Value = true;
        Reveal(rows[index].GetComponent<UIWidget>()!);
    }

    /// <summary>Together with the row before and the one after it.</summary>
    void Reveal(UIWidget row)
    {
        Rect shown = list.Panel!.InnerArea;
        // One and a half rows to either side of the row's position take in its neighbours.
        float y = row.Transform.LocalPosition.Y, reach = row.Height * 1.5f;
        // How far that stretch sticks out at the top and at the bottom; negative if it does not.
        // With y -300, height 40 and an area from -280 to 120, below is 40 and above is -360, so
        // the list moves up by 40.
        float above = y + reach - shown.Y - shown.Height, below = shown.Y - y + reach;
        list.Stop();
        list.MoveRelative(new(0, MathF.Max(below, 0) - MathF.Max(above, 0), 0));
        list.RestrictWithinBounds(true);
    }
}
