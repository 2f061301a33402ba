/*
 * Builds templates, clones them and compares the copy with its source. The first test covers what
 * a copy takes over: marked fields, references, lists and handlers. The second covers where the
 * copy is placed below a parent. Both run in a headless engine host that is disposed after each
 * test.
 */
namespace Engine.Tests;

public sealed class CloneTests : IDisposable
{
    readonly EngineHost host = EngineHost.Headless();

    public void Dispose() => host.Dispose();

    sealed class Entry
    {
        public string Text = "";
        public Transform? Place;
        public List<int> Numbers = [];
        public Action? Handler;
    }

    /// <summary>
    /// Fields marked FromTemplate are to be copied. Count and Changed lack the mark and show that
    /// others keep the value of their initializer.
    /// </summary>
    sealed class Owner : SceneComponent
    {
        [FromTemplate] public Transform? Inner;
        [FromTemplate] public SceneObject? Outer;
        [FromTemplate] public Light[] Lights = [];
        [FromTemplate] public List<Entry> Entries = [];
        [FromTemplate] public float Delay = 1;
        public int Count = 7;
        public Action? Changed;

        public int Clicks;

        /// <summary>
        /// Found by its name through TemplateHandlers, which is why it may be private. Adding the
        /// layer tells which object was passed.
        /// </summary>
        void Click(SceneObject node) => Clicks += node.Layer;
    }

    [Fact]
    public void A_copy_has_the_settings_and_refers_to_its_own_parts()
    {
        SceneObject outside = new("outside");
        SceneObject template = SceneObject.BuildTemplate(() => new SceneObject("root", typeof(Owner), typeof(Light)));
        SceneObject lamp = SceneObject.BuildTemplate(() => new SceneObject("lamp", typeof(Light)));
        lamp.Transform.SetParent(template.Transform, false);
        lamp.Layer = 5;
        lamp.SetActive(false);
        Light light = lamp.GetComponent<Light>()!;
        light.Color = Color.Red;
        light.Enabled = false;
        // The target is the template's own Owner, so the copy has to redirect it to the copied
        // one.
        light.TemplateHandlers = [new("click", template.GetComponent<Owner>()!, "Click")];
        Owner owner = template.GetComponent<Owner>()!;
        owner.Inner = lamp.Transform;
        // This object is not part of the template, so the copy must go on pointing to it.
        owner.Outer = outside;
        owner.Lights = [light, template.GetComponent<Light>()!];
        owner.Entries.Add(new() { Text = "one", Place = lamp.Transform, Numbers = [1, 2], Handler = () => { } });
        owner.Delay = 3;
        owner.Count = 8;
        owner.Changed = () => { };

        Owner copy = SceneObject.Clone(owner, null, false);
        SceneObject copiedLamp = copy.Transform.GetChild(0).SceneObject;

        // Only the root gets the suffix; children keep their names.
        Assert.Equal(("root (copy)", "lamp", 5, false), (copy.Name, copiedLamp.Name, copiedLamp.Layer, copiedLamp.ActiveSelf));
        Assert.Equal((Color.Red, false), (copy.Lights[0].Color, copy.Lights[0].Enabled));
        Assert.Same(copiedLamp.Transform, copy.Inner);
        Assert.Same(outside, copy.Outer);
        // The list holds the lamp's light before the root's, while the search returns the root's
        // first, hence Reverse.
        Assert.Equal(copy.GetComponentsInChildren<Light>(true).Reverse(), copy.Lights);
        // Delay is marked and arrives as 3. Count was set to 8 on the template but is back at 7,
        // and the delegate is null.
        Assert.Equal((3, 7, null), (copy.Delay, copy.Count, copy.Changed));

        Entry entry = Assert.Single(copy.Entries);
        // The entry and its number list must be new objects, otherwise a change to the copy would
        // alter the template.
        Assert.NotSame(owner.Entries[0], entry);
        Assert.NotSame(owner.Entries[0].Numbers, entry.Numbers);
        Assert.Equal(("one", 2, null), (entry.Text, entry.Numbers.Count, entry.Handler));
        Assert.Same(copiedLamp.Transform, entry.Place);

        // The lamp has layer 5, so the copy counts 0 + 5 and the template's Owner stays at 0,
        // although the lamp is inactive and its light disabled.
        copy.Lights[0].CallHandlers("click", true);
        Assert.Equal((5, 0), (copy.Clicks, owner.Clicks));
    }

    [Fact]
    public void A_copy_takes_its_place_below_a_parent()
    {
        SceneObject template = SceneObject.BuildTemplate(() => new SceneObject("row"));
        template.Transform.LocalPosition = new(1, 0, 0);
        SceneObject parent = new("parent");
        parent.Transform.Position = new(10, 0, 0);

        // With false the template's position counts as local, 10 + 1 = 11. With true it is kept as
        // the place in the world, 1. A position given outright, 4, is a world position too.
        Assert.Equal(11, SceneObject.Clone(template, parent.Transform, false).Transform.Position.X);
        Assert.Equal(1, SceneObject.Clone(template, parent.Transform, true).Transform.Position.X);
        Assert.Equal(4, SceneObject.Clone(template, new Vector3(4, 0, 0), Quaternion.Identity, parent.Transform).Transform.Position.X);
        Assert.True(template.IsTemplate && !parent.Transform.GetChild(0).SceneObject.IsTemplate);
        Assert.Throws<ArgumentException>(() => SceneObject.Clone(null!));
    }
}
