using System.Diagnostics;
using System.Reflection;
using com.stonecrow.vyr.scenes.battle;
using com.stonecrow.vyr.tools;
using Engine;

namespace Client.Tests.common;

/// <summary>The components that no scene of the game has.</summary>
[Collection("engine")]
public sealed class ExperimentTests : IDisposable
{
    private readonly EngineHost host = EngineHost.Headless(1920, 1080);

    // Templates find only the classes that are loaded.
    static ExperimentTests() => Assembly.Load("Client");

    public void Dispose()
    {
        var errors = host.ErrorLines.ToList();
        host.Dispose();
        Assert.Empty(errors);
    }

    [Fact]
    public void A_flat_camera_shows_its_design_width() =>
        Assert.Equal(1.8f, Show<Camera>("model rig\n  camera view ortho=5 : Scale2dCamera").OrthographicSize, 3);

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
        Show<PrefabExperiment>("model trial\n  + PrefabExperiment path=hangar");
        ClientBattleContext.Screen = null!;
        string dump = PrefabExperiment.ExpandHierarchy(field.Transform.GetChild(0), "");
        Assert.Contains("\t- [ ] door", dump);
        Assert.DoesNotContain("roof", dump);
    }

    private T Show<T>(string template)
        where T : SceneComponent
    {
        var shown = SceneObject.Clone(Templates.Read(template));
        host.Step();
        return shown.GetComponentInChildren<T>()!;
    }
}
