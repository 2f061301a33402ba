/*
 * Tries out components by writing a small template for each, showing it on a headless screen of
 * 1024 by 768 and looking at the result some frames later. Show reads and clones the template,
 * runs one frame and returns the component asked for; Click plays a press and release of the
 * pointer. Dispose also checks that the engine logged no error, so each test fails on one even if
 * its own assertions hold.
 */
using System.Diagnostics;
using System.Numerics;
using System.Reflection;
using com.stonecrow.vyr.gui;
using com.stonecrow.vyr.scenes.battle;
using com.stonecrow.vyr.tools;
using Engine;
using VYR_Assets.Scripts.LoomEx;

namespace Client.Tests.common;

/// <summary>The components that no scene of the game has.</summary>
[Collection("engine")]
public sealed class SmallComponentTests : IDisposable
{
    private readonly EngineHost host = EngineHost.Headless(1024, 768);

    // Templates find only the classes that are loaded.
    static SmallComponentTests() => Assembly.Load("Client");

    public void Dispose()
    {
        // Copied before the engine goes and asserted after it, so the engine is released even when
        // there were errors.
        var errors = host.ErrorLines.ToList();
        host.Dispose();
        Assert.Empty(errors);
    }

    [Theory]
    [InlineData("Scale2dCamera", 2.4f)]
    [InlineData("GUICameraTuner", 384)]
    public void A_flat_camera_follows_the_screen(string tuner, float size) =>
        Assert.Equal(size, Show<Camera>("model rig\n  camera view ortho=5 : " + tuner).OrthographicSize, 3);

    /// <summary>
    /// In turn, the object comes to the lower left corner of the screen, half of 1024 by 768 from
    /// the middle; to the place of its leader; stays where it is under a scaled emitter; is the
    /// outer one, as the sample inside is destroyed; and is created at its maker's place.
    /// </summary>
    [Theory]
    [InlineData("group it : GUIRootObjectTuner", -512, -384)]
    [InlineData("group it\n    + PositionOnSubject subject=leader\n  group leader pos=3,4,0", 3, 4)]
    [InlineData("group all : UIParticleScale\n    emitter outer\n      emitter it pos=3,0,0", 3, 0)]
    [InlineData("group it\n  group samples : ChildrenDestroyer\n    group it pos=1,1,0", 0, 0)]
    [InlineData("group maker pos=5,6,0\n    + GUICreator templates=@ui_spinner", 5, 6)]
    public void The_last_object_comes_to_its_place(string body, float x, float y)
    {
        var all = Show<Transform>("model rig\n  " + body).GetComponentsInChildren<Transform>();
        // Takes the last match, so a sample that had not been destroyed would be found in place of
        // the outer object.
        var place = all.Last(node => node.Name == "it" || node.Name.StartsWith("ui_spinner")).Position;
        Assert.Equal((x, y), (MathF.Round(place.X, 3), MathF.Round(place.Y, 3)));
    }

    [Fact]
    public void A_popup_comes_up_at_the_pointer_and_goes_at_a_press_beside_it()
    {
        var popup = Show<AutoHideComponent>("""
            scene page
              camera eye ortho=360
              group root layer=interface : UIRoot
                panel page
                  texture back : BackgroundAdapter
                  sprite popup off image=panel size=100x100 hit : UIShowInTouchPos, AutoHideComponent, UIAutoHide
                    + UIAutoHide mChild=.
            """);
        var back = popup.Transform.Parent!.GetComponentInChildren<UITexture>()!;
        // The background takes on the proportions of the screen, 1024 / 768.
        Assert.Equal(4 / 3f, back.Width / (float)back.Height, 2);
        int reports = 0;
        popup.GetComponent<UIAutoHide>()!.onAutoHide = () => reports++;
        // The popup is still off, so this click just leaves the pointer where the popup is to come
        // up.
        Click(new(200, 200));
        popup.SceneObject.SetActive(true);
        popup.AddListener();
        host.Step();
        // Ten pixels from there is still on the popup, so it stays; the press at 600 is beside it,
        // hides it and reports once.
        Click(new(210, 210));
        Assert.Equal((true, 0), (popup.SceneObject.ActiveSelf, reports));
        Click(new(600, 600));
        Assert.Equal((false, 1), (popup.SceneObject.ActiveSelf, reports));
    }

    [Fact]
    public void Waves_begin_at_their_places_in_turn()
    {
        var waves = Show<Waves>("effect surf : EffectPlayer\n  emitter foam rate=10 life=9 speed=0 loop : Waves");
        var emitter = waves.GetComponent<ParticleEmitter>()!;
        // Removes what was emitted during the first frame, before the places were set.
        emitter.Clear(false);
        waves.particleDatas = [new() { position = new(1, 0, 0) }, new() { position = new(2, 0, 0) }];
        for (int frame = 0; frame < 40; frame++)
            host.Step();
        var particles = new Particle[emitter.MaxParticles];
        emitter.ReadParticles(particles);
        // The third particle starts at the first place again. With speed 0 and a life of 9 they
        // neither move nor vanish before they are read.
        Assert.Equal([1, 2, 1], particles.Take(3).Select(particle => particle.Position.X));
    }

    [Fact]
    public void A_clip_repeats_its_tail()
    {
        var looper = Show<AnimPartialLooper>("""
            model door
              + AnimPartialLooper ClipName=swing LoopStartPoint=0.5
              group leaf
              clip swing 1 default
                leaf.pos.x 0:0 1:1
                event 0.9 OnTriggered
            """);
        for (int frame = 0; frame < 200; frame++)
            host.Step();
        // The leaf's x equals the clip time. The event at 0.9 sends the clip back to 0.5, and the
        // upper bound leaves room for the frame that passes the event.
        Assert.InRange(looper.Transform.GetChild(0).Position.X, 0.5f, 0.95f);
    }

    [Fact]
    public void A_dead_unit_sinks_after_a_while()
    {
        var dead = Show<ClientUnitDeath>("model wreck : ClientUnitDeath");
        dead.ToDeath(default);
        // After 150 frames the wreck has not moved yet, and after 150 more it is half a unit down.
        foreach (float depth in new[] { 0, 0.5f })
        {
            for (int frame = 0; frame < 150; frame++)
                host.Step();
            Assert.Equal(-depth, dead.Transform.Position.Y, 0.02f);
        }
    }

    [Fact]
    public void Trees_get_one_material()
    {
        var mesh = Show<MeshRenderer>("model wood\n  + TreeMaterialSetup treeMaterial=plain:ff0000\n  mesh tree\n    box size=1,1,1");
        Assert.Equal(Color.Red, mesh.SharedMaterial!.Color);
    }

    [Fact]
    public void A_delayer_holds_up_the_frame()
    {
        Show<Delayer>("model slow : Delayer").DelayTime = 50;
        var watch = Stopwatch.StartNew();
        host.Step();
        // Lower than the 50 that was set, so a wait that ends a little early does not fail the
        // test.
        Assert.True(watch.ElapsedMilliseconds >= 30);
    }

    [Fact]
    public void A_stripped_template_is_put_on_the_field_without_its_parts()
    {
        Templates.Register("hangar", () => Templates.Read("model hangar\n  + PrefabPreparer objects=roof\n  group roof\n  group door off"));
        var hidden = new SceneObject("field");
        hidden.SetActive(false);
        var field = ClientBattleContext.Screen = hidden.AddComponent<BattleScreen>();
        typeof(BattleScreen).GetProperty(nameof(field.BuildingsNode))!.SetValue(field, field.Transform);
        // The component puts the hangar under BuildingsNode, which is the field itself here, so it
        // is found as the field's first child.
        Show<PrefabExperiment>("model trial\n  + PrefabExperiment path=hangar");
        // Cleared before the assertions, so a failing one does not leave this static screen to
        // other tests.
        ClientBattleContext.Screen = null!;
        string dump = PrefabExperiment.ExpandHierarchy(field.Transform.GetChild(0), "");
        // Empty brackets mark an object that is switched off: door is kept in that state, while
        // roof is removed altogether.
        Assert.Contains("\t- [ ] door", dump);
        Assert.DoesNotContain("roof", dump);
    }

    /// <summary>
    /// Press and release get a frame each, as the engine would otherwise not see them as two
    /// events.
    /// </summary>
    private void Click(Vector2 at)
    {
        host.PointerMove(at);
        host.PointerDown(at);
        host.Step();
        host.PointerUp();
        host.Step();
    }

    private T Show<T>(string template)
        where T : SceneComponent
    {
        var shown = SceneObject.Clone(Templates.Read(template));
        host.Step();
        // Looks at inactive objects too, since a template may start with its component switched
        // off, as the popup does.
        return shown.GetComponentInChildren<T>(true)!;
    }
}
