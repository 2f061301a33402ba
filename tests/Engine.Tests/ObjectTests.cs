/*
 * Checks the life of scene objects: creation, activation, destruction, search, messages and
 * placement. Most tests clone the three-level tree from Tree, whose probes note each hook, and
 * compare the text of Probe.Read, which also empties the notes. Destroy works in two stages that
 * many checks rely on: the object equals null at once, while its last hooks run in the next
 * host.Step. DestroyNow does both at once.
 */
namespace Engine.Tests;

public sealed class ObjectTests : IDisposable
{
    readonly EngineHost host = EngineHost.Headless();

    public ObjectTests() => Probe.Reset();

    public void Dispose() => host.Dispose();

    /// <summary>
    /// Builds a chain, b below a and c below b, with a probe on each. As a template it runs no
    /// hooks; they start with its clones.
    /// </summary>
    static SceneObject Tree() => SceneObject.BuildTemplate(() =>
    {
        SceneObject a = new("a", typeof(Probe)), b = new("b", typeof(Probe)), c = new("c", typeof(Probe));
        b.Transform.SetParent(a.Transform, false);
        c.Transform.SetParent(b.Transform, false);
        return a;
    });

    /// <summary>
    /// Each case names the note that triggers a reaction, the reaction, and the hooks expected.
    /// What stands before the bar happens while cloning, the rest in the next frame. An object gets
    /// Disabled only if it was enabled, and Destroyed only if it was created: when b destroys
    /// itself in Created, c gets no hook at all. Last hooks run from the children up.
    /// </summary>
    static readonly Dictionary<string, (string When, Action<Probe> Do, string Hooks)> births = new()
    {
        ["nothing special"] = ("", _ => { }, "a.Created b.Created c.Created a.Enabled b.Enabled c.Enabled |"),
        ["hides itself"] = ("b.Created", b => b.SceneObject.SetActive(false), "a.Created b.Created c.Created a.Enabled |"),
        ["hides and shows itself"] = ("b.Created", b => { b.SceneObject.SetActive(false); b.SceneObject.SetActive(true); },
            "a.Created b.Created c.Created b.Enabled c.Enabled a.Enabled |"),
        ["disables itself"] = ("b.Created", b => b.Enabled = false, "a.Created b.Created c.Created a.Enabled c.Enabled |"),
        ["adds an object"] = ("b.Created", b => new SceneObject("d", typeof(Probe)).Transform.Parent = b.Transform,
            "a.Created b.Created d.Created d.Enabled c.Created a.Enabled b.Enabled c.Enabled |"),
        ["destroys itself"] = ("b.Created", b => SceneObject.Destroy(b.SceneObject), "a.Created b.Created a.Enabled | b.Destroyed"),
        ["destroys itself at once"] = ("b.Created", b => SceneObject.DestroyNow(b.SceneObject), "a.Created b.Created b.Destroyed a.Enabled |"),
        ["destroys all when enabled"] = ("b.Enabled", b => SceneObject.Destroy(b.Transform.Root),
            "a.Created b.Created c.Created a.Enabled b.Enabled | b.Disabled a.Disabled c.Destroyed b.Destroyed a.Destroyed"),
        ["fails"] = ("b.Created", _ => throw new InvalidOperationException("broken"), "a.Created b.Created c.Created a.Enabled b.Enabled c.Enabled |"),
    };

    public static TheoryData<string> Births => new(births.Keys);

    [Theory, MemberData(nameof(Births))]
    public void Hooks_run_in_tree_order_whatever_they_do(string name)
    {
        (string when, Action<Probe> react, string hooks) = births[name];
        SceneObject template = Tree();
        // Set before cloning, because Clone already runs the Created and Enabled hooks.
        Probe.Reactions[when] = react;

        SceneObject.Clone(template);
        Probe.Notes.Add("|");
        host.Step();

        Assert.Equal(hooks, Probe.Read().Replace(" (copy)", ""));
        // A hook that throws is logged as one error and does not keep the other hooks from
        // running.
        Assert.Equal(name == "fails" ? 1 : 0, host.ErrorLines.Count);
    }

    [Fact]
    public void Deactivation_and_moves_switch_whole_trees()
    {
        SceneObject a = SceneObject.Clone(Tree()), shelf = new("shelf");
        // Takes the suffix off the clone's name so that the notes read "a".
        a.Name = "a";
        SceneObject b = a.Transform.GetChild(0).SceneObject;
        shelf.SetActive(false);
        Probe.Read();

        b.SetActive(false);
        Assert.Equal("c.Disabled b.Disabled", Probe.Read());
        a.Transform.SetParent(shelf.Transform, true);
        // Only a is switched off by the move, since b and c were off already.
        Assert.Equal("a.Disabled", Probe.Read());
        b.SetActive(true);
        // b is active by itself again, but the shelf above it is not, so no hook runs until a
        // leaves the shelf.
        Assert.Equal("", Probe.Read());
        Assert.False(b.ActiveInHierarchy);
        a.Transform.SetParent(null, true);
        Assert.Equal("a.Enabled b.Enabled c.Enabled", Probe.Read());
    }

    [Fact]
    public void A_destroyed_object_equals_null_at_once_and_ends_later()
    {
        SceneObject a = SceneObject.Clone(Tree());
        Transform b = a.Transform.GetChild(0);
        Probe probe = b.GetComponent<Probe>()!;
        Probe.Read();

        // Given a Transform, this destroys its whole object, with c below it.
        SceneObject.Destroy(b);
        // Typed as object, == would compare references and miss the destruction; IsMissing is the
        // test for such cases.
        object held = probe;

        Assert.True(b == null && probe == null && probe != a && EngineObject.IsMissing(held));
        // Equals still goes by identity, unlike the == operator.
        Assert.True(probe!.Equals(held));
        Assert.Null(SceneObject.Find("c"));
        // Only a's probe is left: those of b and c are gone at once, and those of the template are
        // not found.
        Assert.Single(SceneObject.FindAll<Probe>());
        Assert.Single(a.GetComponentsInChildren<Probe>());
        // Until the next frame a destroyed object can still be used without an exception, but
        // messages no longer reach it.
        b!.SceneObject.Send("Note", "unheard");
        b.LocalPosition = Vector3.One;
        Assert.Equal("", Probe.Read());

        host.Step();
        Assert.Equal("c.Disabled b.Disabled c.Destroyed b.Destroyed", Probe.Read());
        Assert.Equal(0, a.Transform.ChildCount);
    }

    [Fact]
    public void What_comes_below_a_destroyed_parent_goes_with_it()
    {
        SceneObject parent = new("parent"), child = new("child");
        SceneObject.Destroy(parent);

        child.Transform.Parent = parent.Transform;
        // The destroyed parent is still there until the next frame. What is put below it is
        // destroyed as well, and a clone made there does not even run Created.
        SceneObject copy = SceneObject.Clone(Tree(), parent.Transform, false);

        Assert.True(child == null && copy == null);
        Assert.Equal("", Probe.Read());
    }

    [Fact]
    public void Searches_follow_flags_and_tree_order()
    {
        SceneObject template = Tree();
        Transform b = template.Transform.GetChild(0), c = b.GetChild(0);
        SceneObject a = SceneObject.Clone(template);
        a.Transform.GetChild(0).SceneObject.SetActive(false);

        // Within a template the search finds all three. In the clone b is inactive, which hides b
        // and c unless the flag is set.
        Assert.Equal(["a", "b", "c"], Array.ConvertAll(template.GetComponentsInChildren<Probe>(), p => p.Name));
        Assert.Single(a.GetComponentsInChildren<Probe>());
        Assert.Equal(3, a.GetComponentsInChildren<Probe>(true).Length);
        // The name of a base type matches too, and the Transform is the first component.
        Assert.Same(template.GetComponent("SceneComponent"), template.Transform);
        Assert.Same(b, c.Parent);
        Assert.Same(template.Transform, c.GetComponentInParent<Probe>()!.Transform.Root);
        Assert.Same(c, template.Transform.Find("b/c"));
        Assert.Null(SceneObject.Find("a (copy)/b/c"));
        a.Transform.GetChild(0).SceneObject.SetActive(true);
        Assert.NotNull(SceneObject.Find("a (copy)/b/c"));
    }

    /// <summary>
    /// Adds one mark for each message. The object's name selects what it does to itself in between,
    /// so that one class serves all cases.
    /// </summary>
    sealed class Receiver : SceneComponent
    {
        public string Heard = "";

        /// <summary>
        /// Takes the argument that was sent, while OnAlarm takes none and is called all the same.
        /// </summary>
        void OnNews(string text) => Heard += text;

        void OnAlarm()
        {
            Heard += "!";
            if (Name == "hides")
                SceneObject.SetActive(false);
            if (Name == "destroys")
                SceneObject.DestroyNow(SceneObject);
            if (Name == "fails")
                throw new InvalidOperationException();
        }
    }

    [Theory]
    [InlineData("plain", "OnAlarm", "!!")]
    [InlineData("plain", "OnNews", "xx")]
    [InlineData("plain", "OnNothing", "")]
    [InlineData("hides", "OnAlarm", "!!")]
    [InlineData("destroys", "OnAlarm", "!!")]
    [InlineData("fails", "OnAlarm", "!!")]
    public void Messages_reach_all_components_by_name(string name, string message, string heard)
    {
        var target = new SceneObject(name, typeof(Receiver), typeof(Receiver));
        Receiver[] receivers = target.GetComponents<Receiver>();
        // A disabled component hears messages too, so both receivers have to leave a mark in each
        // case, even after the first has hidden or destroyed the object or thrown.
        receivers[0].Enabled = false;

        target.Send(message, "x");

        Assert.Equal(heard, receivers[0].Heard + receivers[1].Heard);
        Assert.Equal(name == "fails" ? 2 : 0, host.ErrorLines.Count);
    }

    [Fact]
    public void Placement_in_the_world_survives_a_new_parent()
    {
        SceneObject parent = new("parent"), child = new("child");
        parent.Transform.Position = new(1, 2, 3);
        parent.Transform.EulerAngles = new(0, 90, 0);
        parent.Transform.LocalScale = new(2, 2, 2);
        child.Transform.Position = new(5, 0, 0);

        child.Transform.Parent = parent.Transform;
        Assert.True(Vector3.Distance(new(5, 0, 0), child.Transform.Position) < 1e-5f);
        // The parent is scaled by 2, so the child's local scale has to become 0.5.
        Assert.True(Vector3.Distance(Vector3.One, child.Transform.WorldScale) < 1e-5f);

        child.Transform.LocalPosition = Axis.Right;
        // One to the right is scaled to (2, 0, 0), turned by 90 degrees to (0, 0, -2) and moved by
        // (1, 2, 3), which gives (1, 2, 1).
        Assert.True(Vector3.Distance(new(1, 2, 1), child.Transform.Position) < 1e-5f);
        Assert.True(Vector3.Distance(Axis.Right, parent.Transform.ToLocalPoint(child.Transform.Position)) < 1e-5f);

        // Below a parent of scale zero no local position leads to (9, 9, 9). The child then sits
        // at the parent's position, with numbers that are still valid.
        parent.Transform.LocalScale = Vector3.Zero;
        child.Transform.Position = new(9, 9, 9);
        Assert.Equal(parent.Transform.Position, child.Transform.Position);
    }
}
