using System.IO;
using System.Numerics;
using System.Text.Json;
using com.stonecrow.vyr.gui.loadingwindow;
using com.stonecrow.vyr.scenes.battle;
using com.stonecrow.vyr.scenes.battle.entities;
using com.stonecrow.vyr.scenes.battle.utils;
using Engine;
using Battle = com.stonecrow.vyr.entities.battle.Battle;

namespace Game;

/// <summary>A picture of a mission in the real scene, without fog and panels. Those that <c>art/mission_shots.json</c> doesn't list take what stands here.</summary>
internal sealed record MissionShot
{
    private const int Width = 960, Height = 540, LiveTicks = 20;
    private const float Neighbourhood = 7;

    public int Tick { get; init; } = 60;

    /// <summary>The cell in the middle; without one, where most of the enemy stands.</summary>
    public int[]? Cell { get; init; }

    /// <summary>Looks for the own side's crowd instead.</summary>
    public bool Own { get; init; }

    /// <summary>In degrees; without one the camera looks towards the map's middle, so that there is land behind.</summary>
    public float? Turn { get; init; }

    public float Tilt { get; init; } = 36;

    public float Distance { get; init; } = 15;

    public static byte[] Take(int missionId, int quality)
    {
        using var host = new EngineHost(new SdlPlatform("VYR", Width, Height, isHidden: true)) { DrawsEveryFrame = false };
        GameStart.Prepare();
        var battle = new DirectBattle(missionId) { Adjust = model => model.FogReplay = Battle.FOG_REPLAY_OFF };
        var shot = Listed().GetValueOrDefault(battle.Mission.Gai) ?? new();
        (battle with { FirstTick = shot.Tick - LiveTicks }).Start();
        host.RunUntil(() => ClientBattleContext.BattleState == BattleState.Run && GUILoadingWindow.Instance == null);
        RenderSettings.Quality = RenderSettings.QualityNames.Count() - 1;
        int frames = 0;
        host.RunUntil(() =>
        {
            shot.Aim();
            return frames++ > LiveTicks;
        });
        return host.TakePicture().EncodeJpeg(quality);
    }

    private static Dictionary<string, MissionShot> Listed() => JsonSerializer.Deserialize<Dictionary<string, MissionShot>>(
        File.ReadAllText(Path.Combine(Folders.Content, "art", "mission_shots.json")), new JsonSerializerOptions { ReadCommentHandling = JsonCommentHandling.Skip })!;

    private void Aim()
    {
        var (view, cells) = (ClientBattleContext.Screen.BattlefieldCamera, ClientBattleContext.Map.CenterCellWorldPoints);
        var target = Cell is [var x, var y] ? cells[y, x] : FindCrowd();
        var inwards = cells[cells.GetLength(0) / 2, cells.GetLength(1) / 2] - target;
        view.AngulationMin = view.AngulationMax = Tilt;
        view.DistanceMin = Distance;
        view.TranslateToWithoutStopping(target, Turn ?? float.RadiansToDegrees(MathF.Atan2(inwards.X, inwards.Z)), Distance, false);
        foreach (var camera in Camera.All.Where(camera => camera != view.CachedCamera).ToList())
            camera.Enabled = false;
    }

    private Vector3 FindCrowd()
    {
        var places = ClientBattleContext.Sides.Values.Where(side => BattleEntityUtils.IsAllySide(side) == Own)
            .SelectMany(side => side.Buildings.Concat<ClientEntity>(side.Units)).Select(entity => entity.TransformCache.Position).ToList();
        var crowd = places.Select(place => places.FindAll(other => Vector3.Distance(place, other) < Neighbourhood)).MaxBy(near => near.Count)!;
        return crowd.Aggregate(Vector3.Add) / crowd.Count;
    }
}
