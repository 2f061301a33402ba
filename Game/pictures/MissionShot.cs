using System.IO;
using System.Numerics;
using System.Text.Json;
using com.stonecrow.vyr.gui.loadingwindow;
using com.stonecrow.vyr.scenes.battle;
using com.stonecrow.vyr.scenes.battle.entities;
using com.stonecrow.vyr.scenes.battle.utils;
using com.stonecrow.vyr.scenes.battle.map.ember;
using Engine;
using Battle = com.stonecrow.vyr.entities.battle.Battle;

namespace Game;

/// <summary>A picture of a mission in the real scene, without fog and panels. Those that <c>art/mission_shots.json</c> doesn't list take what stands here.</summary>
internal sealed record MissionShot
{
    private const int LiveTicks = 20, BuildingWeight = 3;

    /// <summary>A dialog may hold the battle.</summary>
    private const int MostFrames = 150;

    private const float Neighbourhood = 5;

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
        var fight = shot.Fight ? Fights.FindThickest(battle.Mission, shot.Tick) : null;
        (battle with { IsWatched = shot.Fight, FirstTick = (fight?.Tick ?? shot.Tick) - LiveTicks }).Start();
        host.RunUntil(() => ClientBattleContext.BattleState == BattleState.Run && GUILoadingWindow.Instance == null);
        RenderSettings.Quality = RenderSettings.QualityNames.Count() - 1;
        int frames = 0, lastTick = ClientBattleContext.CurrentTick + LiveTicks;
        host.RunUntil(() =>
        {
            Reveal();
            shot.Aim(fight == null ? shot.FindCrowd() : ClientBattleContext.Map.CenterCellWorldPoints[fight.Y, fight.X]);
            return ClientBattleContext.CurrentTick >= lastTick || ++frames > MostFrames;
        });
        return host.TakePicture();
    }

    private static Dictionary<string, MissionShot> Listed() => JsonSerializer.Deserialize<Dictionary<string, MissionShot>>(
        File.ReadAllText(Path.Combine(Folders.Content, "art", "mission_shots.json")), new JsonSerializerOptions { ReadCommentHandling = JsonCommentHandling.Skip })!;

    private static void Reveal()
    {
        foreach (var building in ClientBattleContext.Buildings.Values)
            building.SetFogVisible(ClientBuildingVisibleState.Visible);
        foreach (var unit in ClientBattleContext.Units.Values)
            unit.SetFogVisible(ClientUnitVisibleState.Visible);
    }

    private void Aim(Vector3 target)
    {
        var (view, cells) = (ClientBattleContext.Screen.BattlefieldCamera, ClientBattleContext.Map.CenterCellWorldPoints);
        var inwards = cells[cells.GetLength(0) / 2, cells.GetLength(1) / 2] - target;
        view.AngulationMin = view.AngulationMax = Tilt;
        view.DistanceMin = Distance;
        view.TranslateToWithoutStopping(target, Turn ?? float.RadiansToDegrees(MathF.Atan2(inwards.X, inwards.Z)), Distance, false);
        // Near the map's edge a player's camera would stop short.
        view.CachedCamera.Transform.Position = target - view.CachedCamera.Transform.Forward * Distance;
        view.CachedCamera.CullingMask &= ~LayerManager.LayerActionsMask;
        foreach (var camera in Camera.All.Where(camera => camera != view.CachedCamera).ToList())
            camera.Enabled = false;
    }

    private Vector3 FindCrowd()
    {
        var sides = ClientBattleContext.Sides.Values.Where(side => BattleEntityUtils.IsAllySide(side) == Own).ToList();
        var things = sides.SelectMany(side => side.Buildings).SelectMany(one => Enumerable.Repeat((one.Prototype.ModelName, one.TransformCache.Position), BuildingWeight))
            .Concat(sides.SelectMany(side => side.Units).Select(one => (one.Prototype.ModelName, one.TransformCache.Position)));
        var places = things.Where(thing => thing.ModelName.EndsWith(At)).Select(thing => thing.Position).ToList();
        var crowd = places.Select(place => places.FindAll(other => Vector3.Distance(place, other) < Neighbourhood)).MaxBy(near => near.Count)
            ?? throw new InvalidOperationException($"There is no \"{At}\" at tick {Tick}.");
        return crowd.Aggregate(Vector3.Add) / crowd.Count;
    }
}
