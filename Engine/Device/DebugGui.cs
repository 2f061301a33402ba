/*
 * Draws controls and answers for them in the same call: each one tests the mouse, adds its quads
 * and returns the result, so the caller keeps values and scroll positions. Begin resets the state
 * of the frame and End draws what was collected. Between them, BeginScroll and EndScroll shift,
 * clip and restore the coordinates that the helpers turn into window pixels. Only the pressed
 * rectangle is carried from one frame to the next.
 */
namespace Engine;

/// <summary>Plain controls at pixel rectangles from the top left; only inside <c>OnDebugGui</c>.</summary>
public static class DebugGui
{
    const int TextSize = 13, Margin = 6, BoxTitleHeight = 20, BarWidth = 14;
    const float DisabledAlpha = 0.4f;

    static readonly Color ground = new(0.1f, 0.12f, 0.15f, 0.75f), control = new(0.28f, 0.34f, 0.4f, 0.95f), lit = new(0.38f, 0.46f, 0.54f, 0.95f);
    static readonly Color chosen = new(0.91f, 0.72f, 0.3f, 0.95f), ink = new(1, 0.98f, 0.86f);

    static readonly Stack<ScrollArea> areas = [];
    /// <summary>
    /// The held control is known by its rectangle in window pixels, so one that moves or changes
    /// size during the press loses it.
    /// </summary>
    static Rect? pressed;

    static RenderSystem System => EngineHost.Current.RenderSystem;

    /// <summary>While it is off, controls are drawn faint and don't answer. Each frame begins with it on.</summary>
    public static bool Enabled { get; set; } = true;

    public static void Box(Rect at, string text)
    {
        Fill(at, ground);
        Write(new(at.X, at.Y, at.Width, BoxTitleHeight), text, 0.5f);
    }

    public static void Label(Rect at, string text) => Write(at, text, 0);

    /// <summary>True in the frame in which it is clicked.</summary>
    public static bool Button(Rect at, string text, bool isChosen = false)
    {
        bool isClicked = IsClicked(at);
        Fill(at, isChosen ? chosen : IsOver(at) ? lit : control);
        Write(at, text, 0.5f);
        return isClicked;
    }

    public static bool Toggle(Rect at, bool value, string text)
    {
        bool isClicked = IsClicked(at);
        float side = MathF.Min(at.Height, TextSize + 2);
        var mark = new Rect(at.X, at.Y + (at.Height - side) / 2, side, side);
        Fill(mark, IsOver(at) ? lit : control);
        // Differing means on: a click turns true to false and false to true, and the mark already
        // shows the new value.
        if (value != isClicked)
            Fill(new(mark.X + 3, mark.Y + 3, side - 6, side - 6), chosen);
        Write(new(at.X + side + Margin, at.Y, at.Width - side - Margin, at.Height), text, 0);
        return value != isClicked;
    }

    /// <summary>Buttons side by side; gives the one that is chosen now.</summary>
    public static int Toolbar(Rect at, int chosen, string[] texts)
    {
        float width = at.Width / texts.Length;
        // The highlight follows a click one frame later, as the clicked button is already drawn
        // when chosen changes.
        for (int i = 0; i < texts.Length; i++)
            if (Button(new(at.X + i * width, at.Y, width - 1, at.Height), texts[i], i == chosen))
                chosen = i;
        return chosen;
    }

    public static float Slider(Rect at, float value, float min, float max)
    {
        float way = at.Width - BarWidth;
        // The middle of the bar follows the mouse: with a width of 114 the way is 100, and a mouse
        // 57 from the left gives (57 − 7) / 100, half the range. Unless held, a value outside the
        // range is returned as it came.
        if (IsHeld(at) && way > 0)
            value = min + (max - min) * Math.Clamp((Mouse.X - at.X - BarWidth / 2f) / way, 0, 1);
        float part = max > min ? Math.Clamp((value - min) / (max - min), 0, 1) : 0;
        Fill(new(at.X, at.Y + at.Height / 2 - 2, at.Width, 4), ground);
        Fill(new(at.X + part * way, at.Y, BarWidth, at.Height), IsOver(at) ? lit : control);
        return value;
    }

    /// <summary>Shows a text of several lines.</summary>
    public static string TextArea(Rect at, string text)
    {
        Fill(at, ground);
        ClipEdges outer = System.Quads.Clip;
        System.Quads.Clip = EdgesOf(at).Within(outer);
        float y = at.Y;
        foreach (string line in text.Split('\n'))
        {
            Write(new(at.X + Margin, y, at.Width, TextSize + 4), line, 0);
            y += TextSize + 4;
        }
        System.Quads.Clip = outer;
        return text;
    }

    /// <summary>Until <see cref="EndScroll"/> rectangles count from the upper left of the content. Gives the new position.</summary>
    public static Vector2 BeginScroll(Rect at, Vector2 position, Rect content)
    {
        Vector2 most = Vector2.Max(new(content.Width - at.Width, content.Height - at.Height), default);
        if (IsOver(at))
            position.Y -= Input.Wheel * BoxTitleHeight * 3;
        // The bar lies in the outer coordinates, so it is handled before Offset changes. Its
        // result can be out of range, which is why the clamp comes after it.
        if (most.Y > 0)
            position.Y = Slide(new(at.X + at.Width - BarWidth, at.Y, BarWidth, at.Height), position.Y, most.Y, content.Height);
        position = Vector2.Clamp(position, default, most);
        areas.Push(new(Offset, System.Quads.Clip, Visible));
        Rect seen = new(at.X + Offset.X, at.Y + Offset.Y, at.Width - (most.Y > 0 ? BarWidth : 0), at.Height);
        // EdgesOf uses Offset, so this has to come before Offset moves to the content.
        System.Quads.Clip = EdgesOf(new(at.X, at.Y, seen.Width, at.Height)).Within(System.Quads.Clip);
        // An outermost area at y 50 scrolled by 30 gets an offset of 20, so content at y 30
        // appears at its upper edge.
        Offset = new Vector2(seen.X, seen.Y) - position - new Vector2(content.X, content.Y);
        Visible = seen;
        return position;
    }

    public static void EndScroll()
    {
        // Needs a BeginScroll before it in the same frame: popping an empty stack throws.
        ScrollArea outer = areas.Pop();
        (Offset, System.Quads.Clip, Visible) = (outer.Offset, outer.Clip, outer.Visible);
    }

    /// <summary>Around all <c>OnDebugGui</c> calls of a frame, after the last camera.</summary>
    internal static void Begin()
    {
        areas.Clear();
        Enabled = true;
        Offset = default;
        Visible = null;
        System.Quads.Clear();
        // The window runs from −1 to 1.
        System.Quads.Place = Matrix4x4.CreateScale(2f / Display.Width, 2f / Display.Height, 1) * Matrix4x4.CreateTranslation(-1, -1, 0);
    }

    internal static void End()
    {
        // Only after the controls have run, because IsClicked still needs the press in the frame
        // of the release.
        if (!Input.MouseHeld(0))
            pressed = null;
        if (System.Quads.Count == 0)
            return;
        System.BeginPicture();
        EngineHost.Current.Platform.Clear(null);
        System.DrawQuads();
    }

    static Vector2 Offset { get; set; }

    /// <summary>The part of the window in which controls can be reached; all of it without one.</summary>
    static Rect? Visible { get; set; }

    static Vector2 Mouse => new Vector2(Input.MousePosition.X, Display.Height - Input.MousePosition.Y) - Offset;

    static float Slide(Rect bar, float position, float most, float content)
    {
        // The handle is to the bar as the bar is to the content: a bar of 100 for a content of 400
        // gives 25, but at least BarWidth.
        float height = MathF.Max(bar.Height * bar.Height / content, BarWidth), way = bar.Height - height;
        if (IsHeld(bar) && way > 0)
            position = (Mouse.Y - bar.Y - height / 2) / way * most;
        Fill(bar, ground);
        Fill(new(bar.X, bar.Y + Math.Clamp(position / most, 0, 1) * way, bar.Width, height), control);
        return position;
    }

    /// <summary>
    /// Visible is kept in window pixels, so the offset that Mouse takes off is added again.
    /// </summary>
    static bool IsOver(Rect at) => Enabled && at.Contains(Mouse) && (Visible is not { } seen || seen.Contains(Mouse + Offset));

    /// <summary>The button went down on the control and hasn't been released yet.</summary>
    static bool IsHeld(Rect at)
    {
        Rect place = new(at.X + Offset.X, at.Y + Offset.Y, at.Width, at.Height);
        // Tested only in the frame of the press, so the control stays held when the mouse leaves
        // it.
        if (Input.MouseDown(0) && IsOver(at))
            pressed = place;
        return pressed == place;
    }

    static bool IsClicked(Rect at) => IsHeld(at) && Input.MouseUp(0) && IsOver(at);

    /// <summary>
    /// Flips y to count from below: without an offset, in a window 600 high, y 10 and height 20
    /// give 570.
    /// </summary>
    static Rect ToWindow(Rect at) => new(at.X + Offset.X, Display.Height - at.Y - Offset.Y - at.Height, at.Width, at.Height);

    static ClipEdges EdgesOf(Rect at) => new(ToWindow(at));

    static Color Dim(Color color) => Enabled ? color : new(color.R, color.G, color.B, color.A * DisabledAlpha);

    static void Fill(Rect at, Color color)
    {
        // Write may have left the page of a glyph set.
        System.Quads.Texture = null;
        System.Quads.Add(ToWindow(at), default, Dim(color));
    }

    /// <summary>One line in the middle of the rectangle's height; 0 begins at the left, 0.5 is centred.</summary>
    static void Write(Rect at, string text, float share)
    {
        FontCut font = FontFace.Default.CutOf(FontStyle.Normal);
        Rect area = ToWindow(at);
        float x = area.X + MathF.Round((area.Width - FontFace.Default.Measure(text, TextSize, FontStyle.Normal).X) * share);
        float baseline = MathF.Round(area.Y + area.Height / 2 - TextSize * 0.36f);
        // Runes keep a surrogate pair together as one letter. The global prefix is needed because
        // System alone means the property above.
        foreach (global::System.Text.Rune letter in text.EnumerateRunes())
        {
            FontGlyph glyph = font.Find(letter.Value);
            if (!glyph.IsBlank)
            {
                GlyphPicture picture = GlyphPictures.Find(glyph, TextSize, 0, false, 0);
                System.Quads.Texture = picture.Place.Page;
                // Rounded only for drawing; x keeps its fraction, so that errors don't add up
                // along the line.
                System.Quads.Add(new(MathF.Round(x) + picture.Left, baseline + picture.Bottom, picture.Width, picture.Height), picture.Place.UV, Dim(ink));
            }
            x += glyph.Advance * TextSize;
        }
    }

    readonly record struct ScrollArea(Vector2 Offset, ClipEdges Clip, Rect? Visible);
}
