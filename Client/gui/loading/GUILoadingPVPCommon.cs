/*
 * Sorts the players of a battle into a left and a right column of cards and sets the description,
 * the minimap and the titles. ShowWithInfo hides the cards of the last call, picks the sides by
 * battle type, and has Fill take a card for each player through TakeCard, which makes new ones
 * only when the column is too short. UpdateProgress then passes on to the cards that exist.
 * Exceptions are left to the caller, which falls back to the common picture.
 */
namespace com.stonecrow.vyr.gui;

/// <summary>While a match loads: its map between the own team's cards on the left and the opponents' on the right.</summary>
public class GUILoadingPVPCommon : SceneComponent
{
    private const int VersusText = 613, RobotCards = 2;

    [FromTemplate] private GUILoadingWindowBattleDescription m_description = null!;
    [FromTemplate] private GUILoadingWindowBattleMinimap m_minimap = null!;
    [FromTemplate] private UILabel m_labelVS = null!;
    [FromTemplate] private SceneObject m_left_window_profile = null!, m_right_window_profile = null!;
    [FromTemplate] private UIGrid m_left_grid = null!, m_right_grid = null!;
    [FromTemplate(Optional = true)] private SceneObject? m_left_tite, m_right_title;

    /// <summary>
    /// Cards stay here for reuse, so a list can be longer than the number of cards now shown.
    /// </summary>
    private readonly List<GUICommonPVPProfile> leftItems = [], rightItems = [];

    public void ShowWithInfo(ClientBattleDescription description, LoadingWindowBattleBuilderInfo info)
    {
        var alliances = description.Alliances;
        m_description.Initiate(info);
        m_minimap.Initiate(info);
        m_labelVS.Text = Texts.Get(VersusText);
        foreach (var title in new[] { m_left_tite, m_right_title })
            if (title != null)
                title.SetActive(alliances.Count <= 2);
        // Has to come before the filling, because TakeCard switches on only the cards it hands
        // out.
        leftItems.Concat(rightItems).ToList().ForEach(card => card.Hide());
        if (description.BattleType is BattleTypes.MATCHING_CHAOS or BattleTypes.MATCHING_BRASK)
        {
            // Alliances don't decide the sides here: side ids 1, 3, 5 go left and 2, 4, 6 go
            // right, each in rising order. A lookup gives an empty sequence for a missing key, so
            // one side may have no players.
            var players = alliances.SelectMany(alliance => alliance.Players).OrderBy(player => player.SideId).ToLookup(player => player.SideId % 2 != 0);
            Fill(true, players[true], info);
            Fill(false, players[false], info);
        }
        else if (description.BattleType == BattleTypes.SKIRMISH)
        {
            Fill(true, SelfFirst(alliances[0]), info);
            for (int i = 0; i < RobotCards; i++)
                TakeCard(false, i).ShowRobot();
        }
        else
        {
            // If neither alliance matches, alliance 0 goes to the left.
            int own = alliances[1].Players.Any(IsShownAsSelf) ? 1 : 0;
            Fill(true, SelfFirst(alliances[own]), info);
            Fill(false, alliances[1 - own].Players, info);
        }
        // The grids are laid out last, when it is settled which cards are active.
        m_left_grid.Reposition();
        m_right_grid.Reposition();
    }

    public void UpdateProgress()
    {
        leftItems.ForEach(card => card.UpdateProgress());
        rightItems.ForEach(card => card.UpdateProgress());
    }

    private static bool IsShownAsSelf(ClientBattlePlayer player) =>
        BattleStartModeHelper.IsReplay ? player.SideId == ClientBattleContext.ReplaySideId : IsSelf(player);

    private static bool IsSelf(ClientBattlePlayer player) =>
        player.Profile != null && ClientContext.ActiveProfile != null && EntityUtils.IsActiveProfile(player.Profile);

    /// <summary>
    /// False sorts before true, so the own player comes first; the sort is stable and leaves the
    /// others in their order.
    /// </summary>
    private static IEnumerable<ClientBattlePlayer> SelfFirst(ClientBattleAllianceDescription alliance) => alliance.Players.OrderBy(player => !IsSelf(player));

    private void Fill(bool isLeft, IEnumerable<ClientBattlePlayer> players, LoadingWindowBattleBuilderInfo info)
    {
        foreach (var (i, player) in players.Index())
        {
            bool isOwn = isLeft && i == 0;
            // The premium flag reaches the first left card and the opponents; teammates get false.
            TakeCard(isLeft, i).Initiate(player, isOwn, true, (isOwn || !isLeft) && info.IsSelfProfilePremium, info.IsTournament, isLeft);
        }
    }

    private GUICommonPVPProfile TakeCard(bool isLeft, int index)
    {
        var (cards, grid, template) = isLeft ? (leftItems, m_left_grid, m_left_window_profile) : (rightItems, m_right_grid, m_right_window_profile);
        // Indexes must come in rising order from 0, since a list grows by one card at most per
        // call.
        if (index == cards.Count)
            cards.Add(LoomTools.AddChild(grid.SceneObject, template)!.GetComponent<GUICommonPVPProfile>()!);
        cards[index].SceneObject.SetActive(true);
        cards[index].InitiateWaiting();
        return cards[index];
    }
}
