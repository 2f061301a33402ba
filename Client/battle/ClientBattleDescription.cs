using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.scenes.battle;

/// <summary>Who takes part in a battle, and how far everyone's loading is.</summary>
public partial class ClientBattleDescription(IReadOnlyList<ClientBattleAllianceDescription> alliances)
{
    public IReadOnlyList<ClientBattleAllianceDescription> Alliances => alliances;

    public void SetProgress(int profileId, int progress)
    {
        foreach (var alliance in alliances)
            foreach (var player in alliance.Players)
                if (player.Profile?.Id == profileId)
                    player.Progress = progress;
    }

    public void SetProgressBySide(int sideId, int progress)
    {
        foreach (var alliance in alliances)
            foreach (var player in alliance.Players)
                if (player.SideId == sideId)
                    player.Progress = progress;
    }
}

public partial class ClientBattleAllianceDescription(int allianceId, IReadOnlyList<ClientBattlePlayer> players)
{
    public int AllianceId => allianceId;

    public IReadOnlyList<ClientBattlePlayer> Players => players;
}

public partial class ClientBattlePlayer(int sideId, PublicProfile? profile)
{
    public int SideId => sideId;

    /// <summary>Null for a computer's side.</summary>
    public PublicProfile? Profile => profile;

    /// <summary>The share of the loading that is done, in per cent.</summary>
    public int Progress { get; set; }
}
