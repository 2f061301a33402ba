/*
 * Covers the order in which widgets are set up: values written before the first activation, parts
 * added to a page that already stands, and layouts measured while hidden. Each test builds a small
 * page from template text, changes it by code and reads the result, mostly after one or more
 * frames.
 */
namespace Engine.Tests;

/// <summary>Widgets that are set before they were ever shown, and parts that are put into a page by code.</summary>
public class EarlyUseTests
{
    [Fact]
    public void A_field_written_while_hidden_shows_its_text()
    {
        using var scene = new InterfaceScene();
        SceneObject field = scene.Show("view page\n  input it off size=200x40").Transform.Find("it")!.SceneObject;
        field.GetComponent<UITextField>()!.Value = "early";
        // The first activation comes after the value, so whatever the field sets up then must not
        // overwrite it.
        field.SetActive(true);
        scene.Host.Step();
        UILabel label = field.GetComponentInChildren<UILabel>()!;
        Assert.Equal(("early", 1f), (label.Text, label.Color.A));
    }

    [Fact]
    public void A_toggle_set_while_hidden_keeps_its_value()
    {
        using var scene = new InterfaceScene();
        UIToggle toggle = scene.Show("view page\n  toggle it off size=40x40").Transform.Find("it")!.GetComponent<UIToggle>()!;
        // Set while inactive; turning the toggle on afterwards must not bring back its starting
        // value.
        toggle.Value = true;
        toggle.SceneObject.SetActive(true);
        scene.Host.Step();
        Assert.True(toggle.Value);
    }

    [Fact]
    public void An_added_part_stands_at_its_anchor()
    {
        using var scene = new InterfaceScene();
        SceneObject part = LoomTools.AddChild(scene.Show("view page"), Templates.Read("part p size=100x50 anchor=top-left pos=60,-30"))!;
        scene.Host.Step();
        // The top left corner lies at (-640, 360) from the middle, and pos adds (60, -30).
        Assert.Equal((-580f, 330f), (part.Transform.LocalPosition.X, part.Transform.LocalPosition.Y));
    }

    [Fact]
    public void A_clip_moves_an_anchored_node_from_its_anchor()
    {
        using var scene = new InterfaceScene();
        // The clip's values are added to the anchored place: the top at 360, less 30, gives 330,
        // and the last key adds 0. Taken as a plain position, that key would put the group at 0.
        SceneObject page = scene.Show("view page\n  group g size=200x50 anchor=top pos=0,-30\n  clip in 0.1 hold default\n    g.pos.y 0:60 0.1:0");
        for (int i = 0; i < 30; i++)
            scene.Host.Step();
        Assert.Equal(330, page.Transform.Find("g")!.LocalPosition.Y, 0.01);
    }

    [Fact]
    public void Rows_of_a_template_of_their_own_scroll_their_list()
    {
        using var scene = new InterfaceScene();
        UIScrollView view = scene.Show("view page\n  scroll list size=200x200").GetComponentInChildren<UIScrollView>()!;
        // The row is much higher than the view, so there is something to scroll and the pointer in
        // the middle lies on the row.
        LoomTools.AddChild(view.SceneObject, Templates.Read("part row kind=button size=200x2000"));
        scene.Host.Step();
        float before = view.Panel!.ClipOffset.Y;
        // The wheel goes to what lies under the pointer, so the pointer has to be placed first.
        scene.Host.PointerMove(new(640, 360));
        scene.Host.Wheel(-2);
        for (int i = 0; i < 100; i++)
            scene.Host.Step();
        Assert.True(view.Panel.ClipOffset.Y < before - 50);
    }

    [Fact]
    public void A_hidden_table_measures_new_rows_as_they_will_stand()
    {
        using var scene = new InterfaceScene();
        // The table is off, and only a search with true finds inactive ones.
        UITable table = scene.Show("view page\n  table rows off").GetComponentInChildren<UITable>(true)!;
        SceneObject row = Templates.Read("part row size=200x40\n  label caption stretch=4,4,4,4");
        Transform[] rows = [.. Enumerable.Range(0, 2).Select(_ => LoomTools.AddChild(table.SceneObject, row)!.Transform)];
        // Called directly and without a frame, so the stretched captions haven't been fitted by
        // one. The rows must still lie their own height of 40 apart.
        table.Reposition();
        Assert.Equal(40, rows[0].LocalPosition.Y - rows[1].LocalPosition.Y);
    }
}
