/*
 * Lays a busy interface over the scene to load the drawing of sprites and texts. The constructor
 * builds a root, a camera of its own and a panel, then fills the panel with bars, buttons and
 * numbers. Follow is to be called once per frame, after the scene camera has moved, as it places
 * the bars by that camera.
 */
using System.Numerics;
using Engine;

namespace Bench;

/// <summary>A life bar over each unit, 60 buttons with a text each, and ten numbers that change all the time.</summary>
internal sealed class BenchInterface
{
    private const int Layer = 29;

    private readonly List<Transform> units, bars = [];
    private readonly List<UISprite> fills = [];
    private readonly List<UILabel> numbers = [];
    private readonly Transform panel;
    private int frame;

    public BenchInterface(List<Transform> units)
    {
        // The list is kept, not copied, and bars and fills run parallel to it by index. A unit
        // added later would have no bar, and Follow would fail on it.
        this.units = units;
        var root = Add<UIRoot>(null).Transform;
        var camera = Add<Camera>(root);
        (camera.Orthographic, camera.Near, camera.Far, camera.Depth, camera.Clear) = (true, -5000, 5000, 1, CameraClear.Depth);
        // The camera draws this layer alone, and Add puts each object made here on it.
        camera.CullingMask = 1 << Layer;
        panel = Add<UIPanel>(root).Transform;
        foreach (var _ in units)
            AddBar();
        for (var i = 0; i < 60; i++)
            AddButton(i);
        for (var i = 0; i < 10; i++)
            numbers.Add(AddLabel(panel, new(-500 + i * 100, 330)));
    }

    public void Follow(Camera camera)
    {
        for (var i = 0; i < units.Count; i++)
        {
            var place = camera.WorldToScreen(units[i].Position + Axis.Up * 0.6f);
            // Screen places count from a corner but the panel's from the middle, so half the
            // display is taken off: 960 on a width of 1920 becomes 0.
            bars[i].LocalPosition = new(place.X - Display.Width / 2f, place.Y - Display.Height / 2f, 0);
            // Made-up life that differs per unit and moves every ten frames: unit 20 at frame 50
            // has (140 + 5) % 100 = 45, so 0.45.
            fills[i].FillAmount = (i * 7 + frame / 10) % 100 / 100f;
        }
        frame++;
        // The texts change every fifth frame and come from an array made beforehand, so that no
        // new strings are created here.
        foreach (var number in numbers)
            number.Text = Numbers[frame / 5 % Numbers.Length];
    }

    private static readonly string[] Numbers = [.. Enumerable.Range(1000, 30).Select(number => number.ToString())];

    private static T Add<T>(Transform? parent) where T : SceneComponent
    {
        var target = new SceneObject(typeof(T).Name) { Layer = Layer };
        target.Transform.SetParent(parent, false);
        return target.AddComponent<T>();
    }

    private static UISprite AddSprite(Transform parent, string name, int width, int height, Color color, int depth)
    {
        var sprite = Add<UISprite>(parent);
        (sprite.SpriteName, sprite.Width, sprite.Height, sprite.Color, sprite.Depth) = (name, width, height, color, depth);
        return sprite;
    }

    private static UILabel AddLabel(Transform parent, Vector2 place)
    {
        var label = Add<UILabel>(parent);
        (label.Text, label.FontSize, label.Width, label.Height, label.Depth) = ("Build", 14, 90, 20, 5);
        label.Transform.LocalPosition = new(place, 0);
        return label;
    }

    private void AddBar()
    {
        var back = AddSprite(panel, "bar_back", 26, 6, Color.White, 0);
        var fill = AddSprite(back.Transform, "bar", 24, 4, Color.FromHex("8fbf73"), 1);
        (fill.Mode, fill.Fill) = (SpriteMode.Filled, SpriteFill.Horizontal);
        bars.Add(back.Transform);
        fills.Add(fill);
    }

    private void AddButton(int index)
    {
        var button = AddSprite(panel, "button", 96, 40, Color.White, 3);
        button.Mode = SpriteMode.Sliced;
        // Twelve buttons to a row: index 59 is column 11 in row 4, at x -580 + 1155 = 575 and y
        // -330 + 180 = -150.
        button.Transform.LocalPosition = new(-580 + index % 12 * 105, -330 + index / 12 * 45, 0);
        AddLabel(button.Transform, default);
    }
}
