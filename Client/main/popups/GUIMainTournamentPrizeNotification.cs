/*
 * Tells of a tournament prize, won by a clan or by the player, in one window. Begin tells the two
 * messages apart, words the title and the place, and hands the amounts to Show, which fills the
 * same labels for both. A clan's prize is also added to the clan's medals on the client, through
 * AddMedal.
 */
namespace com.stonecrow.vyr.scenes.main.gui.levelup;

/// <summary>What a place in a tournament has brought a clan, or the player himself.</summary>
public sealed class GUIMainTournamentPrizeNotification : GUIMainNotice<Message>
{
    private const int ClanPlaceText = 1791, PlaceText = 1765, TournamentText = 1872;

    [FromTemplate] private UILabel m_title = null!, m_subHeader = null!, m_goldCount = null!, m_pointsCount = null!, m_tokenCount = null!;
    [FromTemplate] private SceneObject m_gold = null!, m_points = null!, m_token = null!, m_medalGo = null!;
    [FromTemplate] private GUIMainMedal m_medal = null!;
    [FromTemplate] private UIGrid m_grid = null!;

    /// <summary>Of the first three places, and of all others.</summary>
    [FromTemplate] private Color[] m_colors = [];

    protected override void Begin(Message message)
    {
        if (message is TournamentClanPrizeNotification ofClan)
        {
            m_title.Text = Texts.Get(ofClan.Name);
            // Positions count from 0, so position 0 reads as place 1. The zeros hide the lines for
            // points and tokens.
            Show(Texts.Format(ClanPlaceText, ofClan.Position + 1), ofClan.Position, ofClan.Gold, 0, 0, ofClan.Medal);
            AddMedal(ofClan.Medal);
        }
        else if (message is TournamentPrizeNotification own)
        {
            m_title.Text = Texts.Format(TournamentText, Texts.Get(own.Name), BattleMenuHelper.GetLeagueName(own.LeagueId));
            Show($"{Texts.Get(PlaceText)} {own.Position + 1}", own.Position, own.Gold, own.Points, own.Tokens, own.Medal);
        }
    }

    /// <summary>The server leaves out the medals of prizes that weren't seen yet.</summary>
    private static void AddMedal(MedalType? type)
    {
        if (type == null || MainUI.Player.Clan is not { Medals: { } medals })
            return;
        // A second medal of a type raises its amount from 1 to 2, and the first is added with 1.
        // This must stay a part of Begin, since in Resume it would count again each time the
        // window reappears.
        if (medals.Find(medal => medal.MedalType == type) is { } known)
            known.Amount++;
        else
            medals.Add(new ClanMedal { MedalType = type, Amount = 1 });
    }

    private void Show(string place, int position, int gold, int points, int tokens, MedalType? medal)
    {
        m_subHeader.Text = place;
        // Needs four colours: positions 0 to 2 take their own, and 3, 50 or a negative one take
        // the last.
        m_subHeader.Color = m_colors[position is >= 0 and < 3 ? position : 3];
        ShowAmount(m_gold, m_goldCount, gold);
        ShowAmount(m_points, m_pointsCount, points);
        ShowAmount(m_token, m_tokenCount, tokens);
        m_medalGo.SetActive(medal != null);
        m_medal.InitiateType(medal);
        // Comes last, when it is settled which lines are shown.
        m_grid.Reposition();
    }

    private static void ShowAmount(SceneObject line, UILabel label, int amount)
    {
        line.SetActive(amount > 0);
        label.Text = $"{amount}";
    }
}
