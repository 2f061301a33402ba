using System.Numerics;
using System.Text.Json;
using com.stonecrow.common.utils;
using com.stonecrow.vyr.gui.loadingwindow;
using com.stonecrow.vyr.scenes.battle;
using com.stonecrow.vyr.scenes.battle.entities;
using com.stonecrow.vyr.scenes.battle.utils;
using com.stonecrow.vyr.scenes.battle.map.ember;
using Engine;
using Battle = com.stonecrow.vyr.entities.battle.Battle;

namespace Game;

/// <summary>
/// A picture of a mission in the real scene, without fog and panels. Those that <c>art/mission_shots.json</c> doesn't
/// list take what stands here.
/// </summary>
internal sealed record MissionShot
{
    private const int LiveTicks = 20, BuildingWeight = 3;

    /// <summary>A dialog may hold the battle.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(8);

    public int Tick { get; init; } = 60;

    /// <summary>The computer plays the own side too, and the picture shows the thickest fight until <see cref="Tick"/>.</summary>
    public bool Fight { get; init; }

    /// <summary>How the name of the model in the middle ends; without one, the place where most of the enemy stands.</summary>
    public string At { get; init; } = "";

    /// <summary>Looks for the own side's crowd instead.</summary>
    public bool Own { get; init; }

    /// <summary>In degrees; without one the camera looks towards the map's middle, so that there is land behind.</summary>
    public float? Turn { get; init; }

    public float Tilt { get; init; } = 27;

    public float Distance { get; init; } = 12;

    public static Texture2D Take(EngineHost host, int missionId)
    {
        GameStart.Prepare();
        var battle = new DirectBattle(missionId) { Adjust = model => model.FogReplay = Battle.FOG_REPLAY_OFF };
        var shot = Listed().GetValueOrDefault(battle.Mission.Gai) ?? new();
        int tick = shot.Fight ? Fights.FindTickOfThickest(battle.Mission, shot.Tick) : shot.Tick;
        (battle with { IsWatched = shot.Fight, FirstTick = tick - LiveTicks }).Start();
        host.RunUntil(() => ClientBattleContext.BattleState == BattleState.Run && GUILoadingWindow.Instance == null);
        RenderSettings.Quality = RenderSettings.QualityNames.Count() - 1;
        var (lens, end) = (AddCamera(), GameClock.Elapsed + Patience);
        host.RunUntil(() =>
        {
            Reveal();
            shot.Aim(lens, shot.FindFight()?.Place ?? shot.FindCrowd());
            return ClientBattleContext.CurrentTick >= tick || GameClock.Elapsed > end;
        });
        return host.TakePicture();
    }

    /// <summary>Lower than a player's camera can go, and the only one that draws.</summary>
    private static Camera AddCamera()
    {
        var (field, lens) = (ClientBattleContext.Screen.BattlefieldCamera.CachedCamera, new SceneObject("lens").AddComponent<Camera>());
        (lens.FieldOfView, lens.CullingMask) = (field.FieldOfView, field.CullingMask & ~LayerManager.LayerActionsMask);
        foreach (var camera in Camera.All.Where(camera => camera != lens).ToList())
            camera.Enabled = false;
        return lens;
    }

    private static Dictionary<string, MissionShot> Listed() => JsonSerializer.Deserialize<Dictionary<string, MissionShot>>(
        File.ReadAllText(Path.Combine(Folders.Content, "art", "mission_shots.json")),
        new JsonSerializerOptions { ReadCommentHandling = JsonCommentHandling.Skip })!;

    private static void Reveal()
    {
        foreach (var building in ClientBattleContext.Buildings.Values.Where(building => !building.IsDead))
            building.SetFogVisible(ClientBuildingVisibleState.Visible);
        foreach (var unit in ClientBattleContext.Units.Values.Where(unit => !unit.IsDead))
            unit.SetFogVisible(ClientUnitVisibleState.Visible);
    }

    private void Aim(Camera lens, Vector3 target)
    {
        var (view, cells) = (ClientBattleContext.Screen.BattlefieldCamera, ClientBattleContext.Map.CenterCellWorldPoints);
        var inwards = cells[cells.GetLength(0) / 2, cells.GetLength(1) / 2] - target;
        float turn = Turn ?? float.RadiansToDegrees(MathF.Atan2(inwards.X, inwards.Z));
        // Only what the player's camera sees is shown.
        view.TranslateToWithoutStopping(target, turn, view.DistanceMaxExt, useDistanceMaxExt: true);
        lens.Transform.Rotation = MathEx.FromEuler(new Vector3(Tilt, turn, 0));
        lens.Transform.Position = target - lens.Transform.Forward * Distance;
    }

    private Fight? FindFight() => !Fight ? null : Fights.Thickest(
        ClientBattleContext.Units.Values.Where(unit => !unit.IsDead)
            .ToLookup(unit => BattleEntityUtils.IsAllyEntity(unit), unit => unit.TransformCache.Position));

    private Vector3 FindCrowd()
    {
        var sides = ClientBattleContext.Sides.Values.Where(side => BattleEntityUtils.IsAllySide(side) == Own).ToList();
        var things = sides.SelectMany(side => side.Buildings)
            .SelectMany(one => Enumerable.Repeat((one.Prototype.ModelName, one.TransformCache.Position), BuildingWeight))
            .Concat(sides.SelectMany(side => side.Units).Select(one => (one.Prototype.ModelName, one.TransformCache.Position)));
        var places = things.Where(thing => thing.ModelName.EndsWith(At)).Select(thing => thing.Position).ToList();
        var crowd = places.Select(place => Fights.Near(places, place)).MaxBy(near => near.Count)
            ?? throw new InvalidOperationException($"There is no \"{At}\" at tick {Tick}.");
        return Fights.MiddleOf(crowd);
    }
}
