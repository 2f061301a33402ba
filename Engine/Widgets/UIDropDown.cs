/*
 * Lets the user choose one of several texts from a list that is built at each opening and
 * destroyed at closing. A click on the object opens or closes it; each row, and a huge collider
 * behind the rows, carries a DropDownEntry that closes the list and, for a row, sets Value.
 * Setting Value updates the label and tells the listeners, whether it comes from a click or from
 * code.
 */
namespace Engine;

/// <summary>Shows its value and, after a click, a list of all items to choose from.</summary>
public sealed class UIDropDown : SceneComponent
{
    // In front of everything that the view holds, and the rest of the screen behind it.
    const float ListZ = -200, OutsideZ = -150;

    const int ListDepth = 1000;

    /// <summary>
    /// Null while closed. It hangs below the view and not below this object, so it has to be
    /// removed explicitly.
    /// </summary>
    SceneObject? list;

    /// <summary>
    /// Rows are made when the list opens; later changes show at the next opening.
    /// </summary>
    public List<string> Items { get; set; } = [];

    public string Value
    {
        get;
        set
        {
            // Choosing the current item again tells nobody.
            if (field == value)
                return;
            field = value;
            ShowValue();
            Callback.Run(Changed, this);
            CallHandlers("change", value);
        }
    } = "";

    public bool IsOpen => list != null;
    public Action? Changed { get; set; }
    public Action? Opened { get; set; }
    public Action? Closed { get; set; }

    /// <summary>The list hangs under the whole view, so that no scroll view cuts it.</summary>
    public void Open()
    {
        if (IsOpen || Items.Count == 0 || !GetComponent<UIWidget>().IsAlive(out UIWidget? button) || !button.View.IsAlive(out UIPanel? view))
            return;
        list = new SceneObject("list") { Layer = SceneObject.Layer };
        list.Transform.SetParent(view.Transform, false);
        list.AddComponent<UIPanel>().Depth = view.FinalDepth + ListDepth;
        AddOutside(list);
        Rect area = button.LocalArea;
        // The middle of the button's lower edge, in the view's units.
        Vector3 place = view.Transform.ToLocalPoint(Transform.ToWorldPoint(new(area.Center.X, area.Y, 0)));
        int height = Items.Count * button.Height;
        // With 5 items of height 40 the list is 200 high. In a view that ends at -360, a lower
        // edge at -100 leaves space, as -300 is above that; at -200 it does not, so the top
        // becomes -200 + 40 + 200 = 40 and the list stands on the button's upper edge.
        bool hasSpace = place.Y - height > view.LocalArea.Y;
        float top = hasSpace ? place.Y : place.Y + button.Height + height;
        UISprite back = AddSprite(list, "input", area.Width, height, new(place.X, top - height / 2f, ListZ));
        // Rows are placed from the middle of the back: for 5 of height 40 at 80, 40, 0, -40 and
        // -80.
        for (int i = 0; i < Items.Count; i++)
            AddEntry(back, Items[i], button, height / 2f - (i + 0.5f) * button.Height);
        Callback.Run(Opened, this);
    }

    public void Close()
    {
        if (!IsOpen)
            return;
        LoomTools.Destroy(list);
        // Forgotten before the callback, so that a handler finds IsOpen false and can open it
        // again.
        list = null;
        Callback.Run(Closed, this);
    }

    internal override void WhenCreated() => ShowValue();

    /// <summary>
    /// Without this the list would stay on screen when only the button's object is hidden.
    /// </summary>
    internal override void WhenDisabled() => Close();

    void OnClick()
    {
        if (IsOpen)
            Close();
        else if (Enabled)
            Open();
    }

    void ShowValue()
    {
        if (GetComponentInChildren<UILabel>(true).IsAlive(out UILabel? label))
            label.Text = Value;
    }

    void AddOutside(SceneObject parent)
    {
        BoxCollider all = LoomTools.AddChild<BoxCollider>(parent);
        (all.Center, all.Size) = (new(0, 0, OutsideZ), new(100000, 100000, 0));
        // Its Item stays null, so a click beside the list only closes it.
        all.SceneObject.AddComponent<DropDownEntry>().DropDown = this;
    }

    void AddEntry(UISprite back, string item, UIWidget button, float y)
    {
        // The row of the current value gets a bar; the 4 units taken off its height leave a gap to
        // the next row.
        UISprite row = AddSprite(back.SceneObject, item == Value ? "bar" : "", button.Width - 8, button.Height - 4, new(0, y, 0));
        row.Color = (EngineHost.Current.TemplateSystem.Palette.Find("border") ?? Color.Grey);
        row.Depth = 1;
        BoxCollider collider = row.SceneObject.AddComponent<BoxCollider>();
        collider.Size = new(row.Width, row.Height, 0);
        DropDownEntry entry = row.SceneObject.AddComponent<DropDownEntry>();
        (entry.DropDown, entry.Item) = (this, item);
        UILabel label = LoomTools.AddChild<UILabel>(row.SceneObject);
        // The style is copied first, so that depth, size and text set below have the last word.
        if (GetComponentInChildren<UILabel>(true).IsAlive(out UILabel? own))
            label.CopyStyle(own);
        (label.Depth, label.Width, label.Height, label.Text) = (2, row.Width - 16, row.Height, item);
    }

    static UISprite AddSprite(SceneObject parent, string image, float width, float height, Vector3 place)
    {
        UISprite sprite = LoomTools.AddChild<UISprite>(parent);
        (sprite.SpriteName, sprite.Mode, sprite.Width, sprite.Height) = (image, SpriteMode.Sliced, (int)width, (int)height);
        sprite.Transform.LocalPosition = place;
        return sprite;
    }
}

/// <summary>Chooses its item, or none, and closes the list.</summary>
internal sealed class DropDownEntry : SceneComponent
{
    public UIDropDown? DropDown { get; set; }
    public string? Item { get; set; }

    void OnClick()
    {
        UIDropDown list = DropDown!;
        // Closing comes first: Closed runs before Changed, and a list that a Changed handler opens
        // is not closed again here.
        list.Close();
        if (Item != null)
            list.Value = Item;
    }
}
