/*
 * Turns the kind of a template node into components and its attributes into their values, sizes,
 * depths and anchors. AddKind picks the method for an interface kind and hands other kinds to
 * AddWorldKind. Place works on the UIArea that those methods bring, so it has to follow them, and
 * a parent has to be placed before its children, which take their depth from it. What depends on
 * other nodes, such as named targets, parts and anchors, is put into the later queue as closures,
 * to run when these nodes exist.
 */
namespace Engine;

// The kinds of the interface, and where their nodes stand.
internal sealed partial class TemplateBuilder
{
    // Behind the rows of a list, and before what lies behind the list.
    const float DragAreaZ = 10;

    const int KnobSize = 22, ScrollBarWidth = 8;
    const float InterfaceReach = 5000;

    void AddKind(TemplateNode node)
    {
        switch (node.Kind)
        {
            case "group": AddGroup(node); break;
            case "panel": AddPanel(node); break;
            case "sprite": AddSprite(node); break;
            case "texture": node.Bring<UITexture>().TexturePath = node.Attributes.Text("path", ""); break;
            case "label": AddLabel(node); break;
            case "button": AddButton(node); break;
            case "toggle": AddToggle(node); break;
            case "bar": AddBar<UIProgressBar>(node); break;
            case "slider": AddBar<UISlider>(node); break;
            case "scrollbar": AddBar<UIScrollBar>(node); break;
            case "input": AddInput(node); break;
            case "dropdown": AddDropDown(node); break;
            case "scroll": AddScroll(node); break;
            case "grid": AddGrid(node); break;
            case "table": AddTable(node); break;
            case "drag": AddDrag(node); break;
            default: AddWorldKind(node); break;
        }
    }

    static void AddGroup(TemplateNode node)
    {
        // A group without one of these values gets no widget here; Place then sets its transform
        // and ignores depth, colour and anchors.
        if (node.Line.Words.Exists(word => word.Name is "size" or "anchor" or "stretch" && word.Value != null))
            node.Bring<UIWidget>();
    }

    static void AddPanel(TemplateNode node)
    {
        UIPanel panel = node.Bring<UIPanel>();
        bool clips = node.Attributes.Flag("clip");
        // 'region' wins over 'clip' if both are given. With neither, Place still turns None into
        // RegionOnly when the panel has a size.
        panel.Clipping = node.Attributes.Flag("region") ? PanelClipping.RegionOnly : clips ? PanelClipping.Clip : PanelClipping.None;
        panel.ClipSoftness = node.Attributes.Get("soft", Vector2.Zero);
    }

    UISprite AddSprite(TemplateNode node)
    {
        Attributes attributes = node.Attributes;
        UISprite sprite = node.Bring<UISprite>();
        sprite.SpriteName = attributes.Text("image", "");
        // Queued, as the atlas is only chosen below.
        later.Enqueue(() => CheckSprite(sprite, attributes.Line));
        if (attributes.Text("atlas") is { } atlas)
            sprite.Atlas = FindAsset<SpriteAtlas>(atlas, attributes);
        // Naming a fill is enough to get a filled sprite, while a 'mode' beside it still wins.
        // Without 'fill' the direction is Horizontal and the mode Simple.
        SpriteFill? fill = attributes.Find<SpriteFill>("fill");
        sprite.Fill = fill ?? SpriteFill.Horizontal;
        sprite.Mode = attributes.Get("mode", fill == null ? SpriteMode.Simple : SpriteMode.Filled);
        sprite.FillAmount = attributes.Get("amount", 1f);
        sprite.Flip = attributes.Get("flip", SpriteFlip.None);
        return sprite;
    }

    static void AddLabel(TemplateNode node)
    {
        Attributes attributes = node.Attributes;
        UILabel label = node.Bring<UILabel>();
        label.FontSize = attributes.Get("font", label.FontSize);
        label.Alignment = attributes.Get("align", label.Alignment);
        label.Overflow = attributes.Get("overflow", label.Overflow);
        label.GrowsUpTo = attributes.Get("upto", label.GrowsUpTo);
        // Not final: for a label without 'color', InkFor takes the outline away again if the
        // parent sprite has an ink.
        if (attributes.Find<Color>("outline") is { } outline)
            (label.Effect, label.EffectColor) = (LabelEffect.Outline, outline);
        Vector2 spacing = attributes.Get("spacing", Vector2.Zero);
        (label.SpacingX, label.SpacingY) = ((int)spacing.X, (int)spacing.Y);
        if (attributes.Flag("bold"))
            label.FontStyle = FontStyle.Bold;
        if (attributes.Flag("upper"))
            label.Modifier = LabelCase.Upper;
        label.Text = attributes.Text("text", "");
    }

    void AddButton(TemplateNode node)
    {
        UIButton button = node.Bring<UIButton>();
        button.NormalSprite = AddSprite(node).SpriteName;
        AddHandler(button, node.Attributes, "click");
        AddCollider(node.Target, 0);
    }

    /// <summary>What is no button lights up under the pointer all the same, where its sprite has a picture for that.</summary>
    static void AddHover(TemplateNode node, UISprite sprite)
    {
        // Reads the sprite's name and atlas, so AddSprite has to run first. An image 'box' lights
        // up only if its atlas has 'box_hover'.
        if (sprite.SpriteName == "" || !sprite.Atlas!.Names.Contains(sprite.SpriteName + "_hover"))
            return;
        UIButton button = node.Bring<UIButton>();
        (button.NormalSprite, button.PressedColor) = (sprite.SpriteName, Color.White);
    }

    void AddToggle(TemplateNode node)
    {
        Attributes attributes = node.Attributes;
        UIToggle toggle = node.Bring<UIToggle>();
        AddHover(node, AddSprite(node));
        toggle.Group = attributes.Text("group", "");
        toggle.StartsOn = attributes.Flag("on");
        // The mark is usually a node below the toggle, which is built after it, so the name is
        // looked up later.
        if (attributes.Text("mark") is { } mark)
            later.Enqueue(() => toggle.Mark = Binder.FindNode(toggle, mark, node.Line).GetComponent<UIWidget>());
        AddHandler(toggle, attributes, "change");
        AddCollider(node.Target, 0);
    }

    void AddBar<T>(TemplateNode node) where T : UIProgressBar
    {
        Attributes attributes = node.Attributes;
        T bar = node.Bring<T>();
        UIWidget area = node.Bring<UIWidget>();
        bar.Steps = attributes.Get("steps", 0);
        bar.Direction = attributes.Choose("dir", SpriteFill.Horizontal, ("h", SpriteFill.Horizontal), ("v", SpriteFill.Vertical));
        float value = attributes.Get("value", 0f);
        string front = attributes.Text("front", "gold");
        AddHandler(bar, attributes, "change");
        // The parts wait until the template's own children exist, as AddPart prefers those. The
        // depth is read in here too, because Place sets it after this method; with a depth of 5,
        // back and front get 5 and the thumb 7. The value comes last, when the parts are assigned.
        later.Enqueue(() =>
        {
            bar.Background = AddPart(node, "back", $"sprite back image=bar_back mode=sliced stretch=0,0,0,0 depth={area.Depth}");
            bar.Foreground = AddPart(node, "front", $"sprite front image=bar fill={(bar.Direction == SpriteFill.Vertical ? "vertical" : "horizontal")} stretch=0,0,0,0 color={front} depth={area.Depth}");
            // A scroll bar is a UISlider as well and must be left out here; it does get the
            // collider below, which a plain progress bar does not.
            if (bar is UISlider and not UIScrollBar)
                bar.Thumb = AddPart(node, "thumb", $"sprite thumb image=knob size={KnobSize}x{KnobSize} depth={area.Depth + 2}");
            bar.Value = value;
        });
        if (bar is UISlider)
            AddCollider(node.Target, 0);
    }

    void AddInput(TemplateNode node)
    {
        Attributes attributes = node.Attributes;
        UITextField field = node.Bring<UITextField>();
        UISprite sprite = AddSprite(node);
        AddHover(node, sprite);
        field.CharacterLimit = attributes.Get("limit", 0);
        field.KeyboardKind = attributes.Get("keyboard", KeyboardKind.Default);
        field.Validation = attributes.Get("allow", TextValidation.None);
        field.DefaultText = attributes.Text("hint", "");
        AddHandler(field, attributes, "change");
        AddHandler(field, attributes, "submit");
        AddCollider(node.Target, 0);
        // Unlike the parts of a bar, this one is checked: a template's own node 'label' that
        // carries no UILabel is an error, not a silent null.
        later.Enqueue(() => field.Label = AddPart(node, "label",
            $"label label stretch=10,2,10,2 align=left overflow=clamp depth={sprite.Depth + 1}") is UILabel label
            ? label : throw node.Attributes.Expected("a label as the node 'label'"));
    }

    void AddDropDown(TemplateNode node)
    {
        UIDropDown list = node.Bring<UIDropDown>();
        UISprite sprite = AddSprite(node);
        // Empty entries vanish: 'Low;;High' gives two items, and no attribute gives an empty list,
        // for which the value below becomes an empty text.
        list.Items = [.. node.Attributes.Text("items", "").Split(';', StringSplitOptions.RemoveEmptyEntries)];
        AddHandler(list, node.Attributes, "change");
        AddCollider(node.Target, 0);
        later.Enqueue(() =>
        {
            // The gap of 30 on the right leaves room for the arrow: 16 wide and centred 18 from
            // the edge, it covers 26 to 10.
            AddPart(node, "label", $"label label stretch=10,2,30,2 align=left overflow=shrink depth={sprite.Depth + 1}");
            AddPart(node, "arrow", $"sprite arrow image=ico_down size=16x16 anchor=right pos=-18,0 depth={sprite.Depth + 1}");
            list.Value = list.Items.FirstOrDefault("");
        });
    }

    /// <summary>The part that a kind can't do without, unless the template has one of that name.</summary>
    UIWidget? AddPart(TemplateNode node, string name, string text)
    {
        // A node that the template has is taken as it stands; nothing of the text is applied to
        // it. The result is null if it has no widget.
        Transform? own = node.Target.Transform.Find(name);
        return (own != null ? own.SceneObject : AddLine(node.Target, node.Line, text)).GetComponent<UIWidget>();
    }

    void AddScroll(TemplateNode node)
    {
        Attributes attributes = node.Attributes;
        UIScrollView view = node.Bring<UIScrollView>();
        AddPanel(node);
        // Overrides what AddPanel read from 'clip' and 'region', so a scroll view is cut in any
        // case; 'soft' still counts.
        node.Target.GetComponent<UIPanel>()!.Clipping = PanelClipping.Clip;
        view.Movement = attributes.Choose("dir", ScrollMovement.Vertical, ("v", ScrollMovement.Vertical),
            ("h", ScrollMovement.Horizontal), ("both", ScrollMovement.Both));
        view.DisablesDragIfFits = attributes.Flag("fits");
        string? list = attributes.Text("list");
        // The direction of the grid is across the movement, because a scroll view has one cell a
        // line by default: a Horizontal grid with lines of one cell puts each next cell below the
        // last. 'dir' can't turn the grid here, as it already means the movement.
        if (list == "grid")
            AddGrid(node, view.Movement == ScrollMovement.Horizontal ? LayoutDirection.Vertical : LayoutDirection.Horizontal);
        else if (list == "table")
            AddTable(node);
        else if (list != null)
            throw attributes.Expected($"grid or table for 'list', not '{list}'");
        // The panel's region cuts it to the part that is shown, wherever the content stands.
        BoxCollider area = node.Bring<BoxCollider>();
        (area.Center, area.Size) = (new(0, 0, DragAreaZ), new(100000, 100000, 0));
        node.Bring<UIDragScroll>();
        if (attributes.Flag("bar"))
            AddScrollBar(node, view);
    }

    /// <summary>Beside the view, not in it, where it would be scrolled and cut.</summary>
    void AddScrollBar(TemplateNode node, UIScrollView view)
    {
        // The bar becomes a sibling of the view, so there must be a parent. A view with 'dir=both'
        // is refused as well, since it can move horizontally.
        if (view.Transform.Parent == null || view.CanMoveHorizontally)
            throw node.Attributes.Expected("'bar' only for a vertical list within another node");
        // 'to' ties the bar to the view, and 'spany=0,0' stretches it over the view's full height,
        // which is why its own height may be 0.
        SceneObject bar = AddLine(view.Transform.Parent.SceneObject, node.Line,
            $"scrollbar {view.Name}Bar dir=v front=quiet size={ScrollBarWidth}x0 anchor=right pos={ScrollBarWidth},0 spany=0,0 to={view.Name}");
        view.VerticalBar = bar.GetComponent<UIScrollBar>();
        bar.GetComponent<UIArea>()!.Alpha = 0;
    }

    /// <summary>Lists run down or, in a horizontal scroll view, to the right.</summary>
    static void AddGrid(TemplateNode node) =>
        AddGrid(node, node.Attributes.Choose("dir", LayoutDirection.Horizontal, ("h", LayoutDirection.Horizontal), ("v", LayoutDirection.Vertical)));

    static void AddGrid(TemplateNode node, LayoutDirection direction)
    {
        UIGrid grid = node.Bring<UIGrid>();
        Vector2 cell = node.Attributes.Get("cell", new Vector2(grid.CellWidth, grid.CellHeight));
        (grid.CellWidth, grid.CellHeight) = (cell.X, cell.Y);
        grid.Direction = direction;
        // One cell a line makes a list; outside a scroll view the default is 0.
        grid.MaxPerLine = node.Attributes.Get("line", node.Kind == "scroll" ? 1 : 0);
        ReadLayout(node, grid);
    }

    static void AddTable(TemplateNode node)
    {
        UITable table = node.Bring<UITable>();
        table.Columns = node.Attributes.Get("columns", 1);
        table.Padding = node.Attributes.Get("padding", Vector2.Zero);
        ReadLayout(node, table);
    }

    static void ReadLayout(TemplateNode node, UILayout layout)
    {
        layout.Sorting = node.Attributes.Choose("sort", LayoutSorting.None, ("name", LayoutSorting.ByName));
        layout.SkipsInactive = !node.Attributes.Flag("keep");
        // Only ever switches this on: a layout that has it set already keeps it without 'even'.
        layout.HasEvenLabels |= node.Attributes.Flag("even");
        layout.RepositionNext = true;
    }

    void AddDrag(TemplateNode node)
    {
        // Gives Place an area to work on, so that 'size' and the anchors count for a node that
        // shows nothing.
        node.Bring<UIWidget>();
        UIDragScroll drag = node.Bring<UIDragScroll>();
        AddCollider(node.Target, 0);
        if (node.Attributes.Text("for") is { } name)
            later.Enqueue(() => drag.ScrollView = Binder.FindNode(drag, name, node.Line).GetComponent<UIScrollView>());
    }

    /// <summary>Whatever takes the pointer may be put into a list, and dragging it has to move the list then.</summary>
    static void AddCollider(SceneObject target, float z)
    {
        // May run twice for one node, from its kind and then from 'hit' in Place: the collider is
        // reused and the last z stays.
        BoxCollider? collider = target.GetComponent<BoxCollider>();
        if (collider == null)
            collider = target.AddComponent<BoxCollider>();
        collider.Center = new(0, 0, z);
        if (target.GetComponent<UIDragScroll>() == null)
            target.AddComponent<UIDragScroll>();
    }

    void Place(TemplateNode node)
    {
        Attributes attributes = node.Attributes;
        SceneObject target = node.Target;
        // Has to come before PlaceAnchors, which works out the sides from the local position; the
        // pivot and size set below are needed there too.
        PlaceTransform(target, attributes);
        UIArea? area = target.GetComponent<UIArea>();
        if (area == null)
            return;
        area.ShowInSafeArea = attributes.Flag("safe");
        Vector2? size = attributes.Find<Vector2>("size");
        int? depth = attributes.Find<int>("depth");
        if (area is UIPanel panel)
        {
            panel.Depth = depth ?? 0;
            panel.ClipRegion = new(0, 0, size?.X ?? 0, size?.Y ?? 0);
            if (size != null && panel.Clipping == PanelClipping.None)
                panel.Clipping = PanelClipping.RegionOnly;
        }
        else if (area is UIWidget widget)
        {
            // Unlike a panel, whose depth falls back to 0, a widget without 'depth' takes that of
            // the area it stands on.
            widget.Depth = depth ?? DepthAbove(target.Transform);
            widget.Pivot = attributes.Get("pivot", widget.Pivot);
            widget.Color = attributes.Find<Color>("color") ?? (widget is UILabel label ? InkFor(label) : Color.White);
            if (size != null)
                (widget.Width, widget.Height) = ((int)size.Value.X, (int)size.Value.Y);
            if (attributes.Flag("hit", out float z))
                AddCollider(target, z);
            // Asked after 'hit', so that a collider added just now is counted as well.
            widget.FitsCollider = widget.GetComponent<BoxCollider>() != null;
        }
        if (attributes.Find<float>("alpha") is { } alpha)
            area.Alpha = alpha;
        PlaceAnchors(area, size, node);
    }

    /// <summary>A sprite may name the colour of the words on it, which then have no outline.</summary>
    Color InkFor(UILabel label)
    {
        // Only the direct parent is asked. No sprite, no picture or a picture without ink all lead
        // to the palette's 'text', or to white if the palette has none.
        if (label.Transform.Parent == null || label.Transform.Parent.GetComponent<UISprite>() is not { Sprite.Ink: { } ink })
            return system.Palette.Find("text") ?? Color.White;
        label.Effect = LabelEffect.None;
        return ink;
    }

    /// <summary>Without a depth of its own a widget is drawn just after the one that it stands on.</summary>
    static int DepthAbove(Transform target)
    {
        // The nearest area decides, and a panel ends the search with 0: a label on a sprite of
        // depth 5 gets 5, one directly on a panel of depth 5 gets 0.
        for (Transform? above = target.Parent; above != null; above = above.Parent)
        {
            UIArea? area = above.GetComponent<UIArea>();
            if (area != null)
                return area is UIWidget widget ? widget.Depth : 0;
        }
        return 0;
    }

    void PlaceAnchors(UIArea area, Vector2? size, TemplateNode node)
    {
        Attributes attributes = node.Attributes;
        UIPivot? anchor = attributes.Find<UIPivot>("anchor");
        Vector4? stretch = attributes.Find<Vector4>("stretch");
        Vector2? across = attributes.Find<Vector2>("spanx"), upright = attributes.Find<Vector2>("spany");
        string? to = attributes.Text("to");
        if (anchor != null && stretch != null)
            throw attributes.Expected("either 'anchor' or 'stretch'");
        bool isPlaced = anchor != null || stretch != null;
        if (to != null && !isPlaced)
            throw attributes.Expected("'anchor' or 'stretch' beside 'to'");
        // A span may stand alone, but 'to' may not: it needs 'anchor' or 'stretch' even beside a
        // span.
        if (!isPlaced && across == null && upright == null)
            return;
        // Gaps count inwards, so right and top change sign: 'stretch=10,2,30,2' becomes 10, 2,
        // -30, -2. An anchored area keeps its present size and position as distances from the
        // anchor point.
        Vector4 sides = stretch is { } gaps ? new(gaps.X, gaps.Y, -gaps.Z, -gaps.W) : SidesAt(area, size ?? SizeOf(area));
        // With 'anchor' all sides hang on one point of the target, which keeps the size; otherwise
        // they hang on its opposite edges, and the area grows with it.
        Vector4 shares = anchor is { } corner ? new(UIWidget.ShareOf(corner), UIWidget.ShareOf(corner).X, UIWidget.ShareOf(corner).Y) : new(0, 0, 1, 1);
        // A span replaces one axis of the anchor or stretch: 'spanx=10,20' puts the left side 10
        // and the right side 20 inside the target's edges.
        if (across is { } wide)
            (shares.X, shares.Z, sides.X, sides.Z) = (0, 1, wide.X, -wide.Y);
        if (upright is { } high)
            (shares.Y, shares.W, sides.Y, sides.W) = (0, 1, high.X, -high.Y);
        // An axis that nothing names is not tied, so with 'spanx' alone the vertical anchors stay
        // untouched.
        bool holdsAcross = isPlaced || across != null, holdsUpright = isPlaced || upright != null;
        Transform? parent = area.Transform.Parent;
        // The distances are fixed by now; only the target waits, since 'to' may name a node that
        // is built later.
        later.Enqueue(() =>
        {
            Transform? target = to is null or "screen" ? parent : Binder.FindNode(area, to, node.Line).Transform;
            area.Anchors.ToScreen = to == "screen" || parent == null;
            if (holdsAcross)
            {
                Tie(area.Anchors.Left, target, shares.X, sides.X);
                Tie(area.Anchors.Right, target, shares.Z, sides.Z);
            }
            if (holdsUpright)
            {
                Tie(area.Anchors.Bottom, target, shares.Y, sides.Y);
                Tie(area.Anchors.Top, target, shares.W, sides.W);
            }
        });
    }

    static void Tie(UIAnchor anchor, Transform? target, float share, float way)
    {
        anchor.Target = target;
        anchor.Relative = share;
        // Rounds halves upwards on both sides of zero, which keeps odd sizes: sides at -2.5 and
        // 2.5 become -2 and 3, still 5 apart, where rounding to even would give -2 and 2.
        anchor.Absolute = (int)MathF.Floor(way + 0.5f);
    }

    /// <summary>
    /// A panel has no size of its own here, so one anchored without 'size' is treated as a point.
    /// </summary>
    static Vector2 SizeOf(UIArea area) => area is UIWidget widget ? new(widget.Width, widget.Height) : Vector2.Zero;

    /// <summary>Left, bottom, right and top, seen from the point at which its own position is 0.</summary>
    static Vector4 SidesAt(UIArea area, Vector2 size)
    {
        // An area that is no widget counts as centred. A centred widget of 100 by 20 at (10, 0)
        // has the sides -40, -10, 60 and 10.
        Vector2 pivot = area is UIWidget widget ? UIWidget.ShareOf(widget.Pivot) : new(0.5f);
        Vector3 place = area.Transform.LocalPosition;
        float left = place.X - pivot.X * size.X, bottom = place.Y - pivot.Y * size.Y;
        return new(left, bottom, left + size.X, bottom + size.Y);
    }
}
