using System.Globalization;
using com.stonecrow.extensions;
using com.stonecrow.vyr.client.entities;
using com.stonecrow.vyr.config;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.gui;

namespace com.stonecrow.vyr.scenes.battle;

/// <summary>What the screens show of a battle: its mission, who takes part, and how far everyone's loading is.</summary>
public class ClientBattleDescription
{
    private const int CampTypeOfPlayers = 1;

    /// <param name="duration">In ticks of the battle; only replays have one.</param>
    public ClientBattleDescription(
        int battleType, bool isReplay, MissionDescription mission, bool exactMission, IReadOnlyList<ClientBattleAllianceDescription> alliances, int duration)
    {
        BattleType = battleType;
        IsReplay = isReplay;
        Mission = mission;
        ExactMission = exactMission;
        Alliances = alliances;
        Duration = duration;

        var coordinates = Split(mission.Minimap_coordinate, ';').Select(ToPoint).ToList();
        var colors = ClientBattleContext.BattleSideAppearanceDic.GetValueOrDefault(CampTypeOfPlayers, []);
        SideColors = ClientBattleContext.ColorsOf(
            mission, Players.Where(player => player.SideId <= ClientBattleContext.PlayerSideIdMax).Select(player => (player.SideId, player.FactionId)));
        foreach (var player in Players.Where(player => player.SideId <= ClientBattleContext.PlayerSideIdMax))
        {
            player.Progress = IsLoadedFromStart(player) ? 100 : 0;
            if (player.SideId <= coordinates.Count)
                player.BaseCoordinate = coordinates[player.SideId - 1];
            player.ColorIndex = SideColors[player.SideId];
            if (colors.IsValidIndex(player.ColorIndex))
                player.MiniMapColor = ReadColor(colors[player.ColorIndex].rgbValue);
        }
        foreach (var stand in Split(mission.Minimap_stand, ';').Select(piece => piece.Split(':')))
        {
            var key = ToInt(stand[0]);
            if (!Stands.TryGetValue(key, out var points))
                Stands.Add(key, points = []);
            points.Add(ToPoint(stand[1]));
        }
    }

    /// <summary>One of <see cref="BattleTypes"/>.</summary>
    public int BattleType { get; }

    public bool IsReplay { get; }

    public MissionDescription Mission { get; }

    public bool ExactMission { get; }

    public IReadOnlyList<ClientBattleAllianceDescription> Alliances { get; }

    public int Duration { get; }

    /// <summary>Places on the minimap.</summary>
    public Dictionary<int, List<Vector3>> Stands { get; } = [];

    /// <summary>The place in the list of colours for each side.</summary>
    public Dictionary<int, int> SideColors { get; }

    private IEnumerable<ClientBattlePlayer> Players => Alliances.SelectMany(alliance => alliance.Players);

    public void SetProgress(int profileId, int progress) => SetProgress(player => player.Profile?.Id == profileId, progress);

    public void SetProgressBySide(int sideId, int progress) => SetProgress(player => player.SideId == sideId, progress);

    private static IEnumerable<string> Split(string? text, char separator) => string.IsNullOrEmpty(text) ? [] : text.Split(separator);

    private static int ToInt(string text) => int.Parse(text, CultureInfo.InvariantCulture);

    private static Vector3 ToPoint(string text)
    {
        var coordinates = text.Split(',');
        return new Vector3(ToInt(coordinates[0]), ToInt(coordinates[1]), 0);
    }

    private static Color ReadColor(string text)
    {
        try
        {
            return Color.FromHex(text);
        }
        catch (FormatException)
        {
            return Color.Clear;
        }
    }

    internal static Dictionary<int, int> ColorsNamedBy(MissionDescription? mission)
    {
        var colors = new Dictionary<int, int>();
        foreach (var pair in Split(mission?.Side_color, ';').Select(piece => piece.Split(':')))
            colors[ToInt(pair[0])] = ToInt(pair[1]) - 1;
        return colors;
    }

    /// <summary>Nobody reports the progress of computers, nor, to a watcher, that of others than the one he watches.</summary>
    private bool IsLoadedFromStart(ClientBattlePlayer player)
    {
        if (!player.User && (IsReplay || BattleType is BattleTypes.SKIRMISH or BattleTypes.TRAINING))
            return true;
        return ClientBattleContext.IsFriendOB && player.Profile?.Id != ClientContext.ReplayProfileId;
    }

    private void SetProgress(Func<ClientBattlePlayer, bool> isMeant, int progress)
    {
        foreach (var player in Players.Where(isMeant))
            player.Progress = progress;
        GUILoadingWindow.UpdateLoadProgress();
    }
}

public class ClientBattleAllianceDescription(int allianceId, IReadOnlyList<ClientBattlePlayer> players)
{
    public int AllianceId => allianceId;

    public IReadOnlyList<ClientBattlePlayer> Players => players;
}

/// <param name="user">A human, not a computer; in a replay only the one who is watched.</param>
public class ClientBattlePlayer(int sideId, PublicProfile? profile, bool user, int fractonId)
{
    public int SideId => sideId;

    /// <summary>Null for a computer's side.</summary>
    public PublicProfile? Profile => profile;

    public bool User => user;

    public int FractonId => fractonId;

    /// <summary>The seat's own or else the player's; 0 when neither is known.</summary>
    public int FactionId => fractonId != 0 ? fractonId : profile?.Fraction?.Id ?? 0;

    /// <summary>The side that is played or watched here.</summary>
    public bool IsOwn { get; } = ClientBattleContext.ReplaySideId >= 1
        ? sideId == ClientBattleContext.ReplaySideId
        : profile != null && EntityUtils.IsActiveProfile(profile);

    /// <summary>The cell of the base on the minimap.</summary>
    public Vector3 BaseCoordinate { get; set; } = new(-1, -1, 0);

    public Color MiniMapColor { get; set; } = Color.White;

    public int ColorIndex { get; set; }

    /// <summary>The share of the loading that is done, in per cent.</summary>
    public int Progress { get; set; }
}
