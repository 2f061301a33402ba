/*
 * Lets a new player pick his faction in two steps. A click on a side of the panel goes through
 * LookAt to the close-up, which gets a callback for each faction, since the player can still
 * switch there. Confirming hides the close-up and runs the callback of the faction on view; Choose
 * then hides the panel, runs the caller's own callback and records the step. Both views take their
 * description from the same Describe, and the bonus signs are set once for each showing.
 */
namespace com.stonecrow.vyr.client.gui.logon;

/// <summary>Both factions side by side. A click shows one of them more closely, where the choice is confirmed.</summary>
public class GUILogonSelectFractionPanel : SceneComponent
{
    public const string trevikName = "trevik_game_newer_guides";

    private const int LookedAtStep = 100;
    private const int ConfirmedStep = 101;
    private const int RestoreAccountText = 155;

    [FromTemplate] private GUIClickAction m_confAction = null!;
    [FromTemplate] private GUIClickAction m_resAction = null!;
    [FromTemplate] private GUIClickAction m_restoreAccountAction = null!;
    [FromTemplate] private UILabel m_labelRestoreAccount = null!;
    [FromTemplate] private UILabel m_labelConfText = null!;
    [FromTemplate] private UILabel m_labelResText = null!;
    [FromTemplate] private GUILogonSelectFractionAppearance m_confAppearance = null!;
    [FromTemplate] private GUILogonSelectFractionAppearance m_resAppearance = null!;
    [FromTemplate] private GUILogonSureSelectFracPanle m_sure_select_frac = null!;

    private Action? m_onSelectConfederation;
    private Action? m_onSelectResistance;

    public void Show(RemoteServerFactionAppearances factions, Action onSelectConfederation, Action onSelectResistance, Action onRestoreAccount)
    {
        SceneObject.SetActive(true);
        // Set as soon as the choice is offered, not when it is made.
        HeadProxy.IsNewRegister = true;
        // The panel begins with both factions, so a close-up still open from an earlier showing is
        // put away first.
        m_sure_select_frac.Hide();
        (m_onSelectConfederation, m_onSelectResistance) = (onSelectConfederation, onSelectResistance);
        m_confAction.OnClickAction = () => LookAt(Fraction.CONFEDERATION_ID);
        m_resAction.OnClickAction = () => LookAt(Fraction.RESISTANCE_ID);
        m_restoreAccountAction.OnClickAction = onRestoreAccount;
        m_labelRestoreAccount.Text = Texts.Get(RestoreAccountText) + ">>";
        m_labelConfText.Text = GUILogonSureSelectFracPanle.Describe(Fraction.CONFEDERATION_ID);
        m_labelResText.Text = GUILogonSureSelectFracPanle.Describe(Fraction.RESISTANCE_ID);
        m_confAppearance.Initiate(factions.Confederation);
        m_resAppearance.Initiate(factions.Resistance);
    }

    public void Hide() => SceneObject.SetActive(false);

    /// <summary>
    /// The empty strings hold their places between the bars, so the later fields keep their
    /// positions. Looking at the Confederation gives "2|100||蓝军||" followed by the faction's id;
    /// confirming it gives the same with 101.
    /// </summary>
    private static void Track(int step, int fraction) =>
        TrevikUtil.TrevikEvent(trevikName, string.Join('|', 2, step, "", fraction == Fraction.CONFEDERATION_ID ? "蓝军" : "红军", "", fraction));

    /// <summary>
    /// Records the click on the panel alone. A switch inside the close-up isn't recorded, so the
    /// faction confirmed later can differ from the last one recorded here.
    /// </summary>
    private void LookAt(int fraction)
    {
        Track(LookedAtStep, fraction);
        m_sure_select_frac.Show(fraction, ChooseConfederation, ChooseResistance);
    }

    private void ChooseConfederation() => Choose(Fraction.CONFEDERATION_ID, m_onSelectConfederation);

    private void ChooseResistance() => Choose(Fraction.RESISTANCE_ID, m_onSelectResistance);

    /// <summary>
    /// The panel is gone before the caller's callback runs, so that callback may open the next
    /// window. The confirmed step is recorded once it has returned.
    /// </summary>
    private void Choose(int fraction, Action? onSelect)
    {
        Hide();
        onSelect?.Invoke();
        Track(ConfirmedStep, fraction);
    }
}

/// <summary>The bonus with which a server may draw players to the weaker faction.</summary>
public class GUILogonSelectFractionAppearance : SceneComponent
{
    private const int BonusHeaderText = 143;
    private const int BonusText = 144;

    [FromTemplate] private UILabel m_labelBonusHeader = null!;
    [FromTemplate] private UILabel m_labelBonusDescr = null!;

    public void Initiate(RemoteServerFactionAppearance? appearance)
    {
        // A missing appearance compares as false, so null hides the sign just as a bonus below 1
        // does; a bonus of exactly 1 shows it.
        SceneObject.SetActive(appearance?.BonusPvP >= 1);
        m_labelBonusHeader.Text = Texts.Get(BonusHeaderText);
        m_labelBonusDescr.Text = Texts.Get(BonusText);
    }
}

/// <summary>One faction with its flag and its people. The player confirms it or looks at the other.</summary>
public class GUILogonSureSelectFracPanle : SceneComponent
{
    private const int ConfederationText = 100;
    private const int ResistanceText = 101;
    private const int RegistrationScoreType = 25;
    private const string SeeResistanceText = "查看反抗军", SeeConfederationText = "查看联盟军";

    [FromTemplate] private SceneObject blueFlag = null!;
    [FromTemplate] private SceneObject redFlag = null!;
    [FromTemplate] private SceneObject bluePerson = null!;
    [FromTemplate] private SceneObject redPerson = null!;
    [FromTemplate] private UISprite m_frac_identify = null!;
    [FromTemplate] private UISprite m_pro = null!;
    [FromTemplate] private UILabel m_see_anther_frac = null!;
    [FromTemplate] private UILabel m_frac_desc = null!;

    private Action? m_onSelectConfederation;
    private Action? m_onSelectResistance;
    private int m_frac;

    /// <summary>
    /// Any id other than the Confederation's gets the Resistance's text. SetFraction and
    /// OnClickSure split the ids in the same way.
    /// </summary>
    public static string Describe(int frac) => Texts.Get(frac == Fraction.CONFEDERATION_ID ? ConfederationText : ResistanceText);

    /// <summary>
    /// Takes both callbacks whichever faction comes first, because OnClickSwitch may change it
    /// before the player confirms.
    /// </summary>
    public void Show(int frac, Action chooseConf, Action ChooseRes)
    {
        (m_onSelectConfederation, m_onSelectResistance) = (chooseConf, ChooseRes);
        SceneObject.SetActive(true);
        SetFraction(frac);
    }

    public void Hide() => SceneObject.SetActive(false);

    public void OnClickSwitch() => SetFraction(m_frac == Fraction.CONFEDERATION_ID ? Fraction.RESISTANCE_ID : Fraction.CONFEDERATION_ID);

    /// <summary>
    /// m_frac is the faction last drawn, so the player confirms what he sees. The report is sent
    /// after the callback has returned, and whichever faction was chosen.
    /// </summary>
    public void OnClickSure()
    {
        Hide();
        (m_frac == Fraction.CONFEDERATION_ID ? m_onSelectConfederation : m_onSelectResistance)?.Invoke();
        TARNELReportUtil.ZemmoTARNELReport(RegistrationScoreType, Utils.GetUtcTimeStamp().ToString(), 1, "0");
    }

    /// <summary>
    /// Showing and switching both go through here, which keeps m_frac and the pictures in step. A
    /// change to m_frac elsewhere would let the player confirm a faction other than the one on
    /// view.
    /// </summary>
    private void SetFraction(int frac)
    {
        m_frac = frac;
        var isBlue = frac == Fraction.CONFEDERATION_ID;
        blueFlag.SetActive(isBlue);
        bluePerson.SetActive(isBlue);
        redFlag.SetActive(!isBlue);
        redPerson.SetActive(!isBlue);
        m_frac_identify.SpriteName = isBlue ? "blue_name" : "red_name";
        m_pro.SpriteName = isBlue ? "blue_bg" : "red_bg";
        // Names the faction that a switch would lead to: while the Confederation is on view, the
        // label offers a look at the Resistance.
        m_see_anther_frac.Text = FixedTexts.Get(isBlue ? SeeResistanceText : SeeConfederationText);
        m_frac_desc.Text = Describe(frac);
    }
}
