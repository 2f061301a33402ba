/*
 * Fills the player cards, the battle description and the minimap that a loading window shows
 * before a match. A view for one against one or for two against two takes the builder info, sets
 * up the middle part through its base class and then hands the alliances to its player groups. The
 * groups put the active profile on the first card where they find it, and show opponents with the
 * visibility that the builder info asks for. Which groups are active outlasts a call, so the enemy
 * and computer groups switch themselves on again when they are filled.
 */
namespace com.stonecrow.vyr.gui.loadingwindow;

public static class GUILoadingWindowHelpers
{
    /// <summary>
    /// Turns a missing profile into an exception that names the alliance and the index, so callers
    /// get a profile that is not null. The index itself must lie within Players.
    /// </summary>
    public static PublicProfile GetProfileByIndex(ClientBattleAllianceDescription alliance, int index) =>
        alliance.Players[index].Profile ?? throw new SCException(
            "LoadingWindow::Profile is null", new ClientEventPairList { { CEParamNameI.AllianceId, alliance.AllianceId }, { CEParamNameI.Index, index } });
}

/// <summary>The cards of two players.</summary>
public abstract class GUILoadingWindowPlayerPair : SceneComponent
{
    [FromTemplate] protected GUILoadingWindowProfile m_player1 = null!;
    [FromTemplate] protected GUILoadingWindowProfile m_player2 = null!;

    public void Hide() => SceneObject.SetActive(false);

    /// <summary>
    /// Swaps only if the second profile is the active one: (A, B) with B active gives (B, A). If
    /// neither is active, as can happen in a replay, the order stays, so First need not be the own
    /// player.
    /// </summary>
    protected static (PublicProfile? First, PublicProfile? Second) OwnFirst(PublicProfile? first, PublicProfile? second) =>
        second != null && EntityUtils.IsActiveProfile(second) ? (second, first) : (first, second);

    protected static void ShowEnemy(GUILoadingWindowProfile card, PublicProfile? profile, LoadingWindowBattleBuilderInfo info) =>
        card.Initiate(profile, false, info.IsShowEnemyProfile, info.IsSelfProfilePremium, info.IsTournament);
}

public class GUILoadingWindowBattlePlayers1X1 : GUILoadingWindowPlayerPair
{
    public void Initiate(LoadingWindowBattleBuilderInfo builderInfo)
    {
        var alliances = builderInfo.Description.Alliances;
        var (own, enemy) = OwnFirst(alliances[0].Players[0].Profile, alliances[1].Players[0].Profile);
        // Fails only if the player of alliance 0 has no profile and the one of alliance 1 is not
        // the active profile. An enemy without a profile passes and reaches the card as null.
        SCDebug.Assert(own != null);
        m_player1.Initiate(own, true, true, builderInfo.IsSelfProfilePremium, false);
        ShowEnemy(m_player2, enemy, builderInfo);
    }
}

public class GUILoadingWindowBattlePlayers2Ally : GUILoadingWindowPlayerPair
{
    public void Initiate(LoadingWindowBattleBuilderInfo builderInfo, ClientBattleAllianceDescription alliance)
    {
        var (own, ally) = OwnFirst(GUILoadingWindowHelpers.GetProfileByIndex(alliance, 0), GUILoadingWindowHelpers.GetProfileByIndex(alliance, 1));
        // In a replay neither player has to be the active profile, so the check holds only for
        // live battles.
        SCDebug.Assert(builderInfo.IsReplay || EntityUtils.IsActiveProfile(own!));
        m_player1.Initiate(own, true, true, builderInfo.IsSelfProfilePremium, false);
        m_player2.Initiate(ally, false, true, false, false);
    }
}

public class GUILoadingWindowBattlePlayers2Enemy : GUILoadingWindowPlayerPair
{
    public void Initiate(LoadingWindowBattleBuilderInfo builderInfo, ClientBattleAllianceDescription alliance)
    {
        SceneObject.SetActive(true);
        ShowEnemy(m_player1, GUILoadingWindowHelpers.GetProfileByIndex(alliance, 0), builderInfo);
        ShowEnemy(m_player2, GUILoadingWindowHelpers.GetProfileByIndex(alliance, 1), builderInfo);
    }
}

public class GUILoadingWindowBattlePlayers2AI : SceneComponent
{
    [FromTemplate] private UILabel m_nameLabel = null!;
    [FromTemplate] private UILabel m_descriptionLabel = null!;
    [FromTemplate(Optional = true)] private UILabel? m_nameLabel2;
    [FromTemplate(Optional = true)] private UILabel? m_descriptionLabel2;

    public void Initiate(LoadingWindowBattleBuilderInfo builderInfo)
    {
        SceneObject.SetActive(true);
        m_nameLabel.Text = Texts.Get(GUILoadingPlayerCard.TextComputerName);
        m_descriptionLabel.Text = Texts.Get(GUILoadingPlayerCard.TextComputerDescription);
        // A template with just one of the two optional labels leaves that label as it is.
        if (m_nameLabel2 != null && m_descriptionLabel2 != null)
            (m_nameLabel2.Text, m_descriptionLabel2.Text) = (m_nameLabel.Text, m_descriptionLabel.Text);
    }

    public void Hide() => SceneObject.SetActive(false);
}

/// <summary>The kind of battle and its map, between the two sides.</summary>
public abstract class GUILoadingWindowBattleView : SceneComponent
{
    private const int TextVersus = 613;

    [FromTemplate] private GUILoadingWindowBattleDescription m_description = null!;
    [FromTemplate] private GUILoadingWindowBattleMinimap m_minimap = null!;
    [FromTemplate] private UILabel m_labelVS = null!;

    public virtual void Initiate(LoadingWindowBattleBuilderInfo builderInfo)
    {
        m_description.Initiate(builderInfo);
        m_minimap.Initiate(builderInfo);
        m_labelVS.Text = Texts.Get(TextVersus);
    }
}

public class GUILoadingWindowBattle1X1 : GUILoadingWindowBattleView
{
    [FromTemplate] private GUILoadingWindowBattlePlayers1X1 m_players = null!;

    public override void Initiate(LoadingWindowBattleBuilderInfo builderInfo)
    {
        base.Initiate(builderInfo);
        m_players.Initiate(builderInfo);
    }
}

public class GUILoadingWindowBattle2X2 : GUILoadingWindowBattleView
{
    [FromTemplate] private GUILoadingWindowBattlePlayers2Ally m_allyPlayers = null!;
    [FromTemplate] private GUILoadingWindowBattlePlayers2Enemy m_enemyPlayers = null!;
    [FromTemplate] private GUILoadingWindowBattlePlayers2AI m_aiPlayers = null!;

    public override void Initiate(LoadingWindowBattleBuilderInfo builderInfo)
    {
        base.Initiate(builderInfo);
        var alliances = builderInfo.Description.Alliances;
        // The computer is the opponent here, so the own side is taken to be alliance 0 and
        // alliance 1 is not read.
        if (builderInfo.Description.BattleType == BattleTypes.SKIRMISH)
        {
            m_allyPlayers.Initiate(builderInfo, alliances[0]);
            m_aiPlayers.Initiate(builderInfo);
            m_enemyPlayers.Hide();
            return;
        }
        // Alliance 1 counts as own only if it holds an own player; otherwise it is 0, even if
        // neither side does. The other side is 1 - own, so 1 gives 0 and 0 gives 1.
        int own = alliances[1].Players.Any(player => player.IsOwn) ? 1 : 0;
        m_allyPlayers.Initiate(builderInfo, alliances[own]);
        m_enemyPlayers.Initiate(builderInfo, alliances[1 - own]);
        m_aiPlayers.Hide();
    }
}
