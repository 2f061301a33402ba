/*
 * Shows one text under a fixed header, with a button for each action that the caller passes.
 * ShowAgreement and ShowNext differ in the text and in the actions they leave null; both end in
 * the private Show, which sets all three buttons through Offer. A click runs the caller's action
 * and doesn't close the window.
 */
namespace com.stonecrow.vyr.client.gui.logon;

/// <summary>An agreement or a page of information, for the scripts. Whoever shows it hides it.</summary>
public class GUILogonBetaInfoWindow : SceneComponent
{
    private const int AgreementText = 103;
    private const int InformationText = 104;
    private const int HeaderText = 105;
    private const int AgreeText = 106;
    private const int DisagreeText = 107;
    private const int NextText = 611;

    [FromTemplate] private GUIButtonClickAction m_okAction = null!;
    [FromTemplate] private GUIButtonClickAction m_cancelAction = null!;
    [FromTemplate] private GUIButtonClickAction m_nextAction = null!;
    [FromTemplate] private UILabel m_labelHeader = null!;
    [FromTemplate] private UILabel m_labelText = null!;

    public void ShowAgreement(Action onAgree, Action onDisagree) => Show(AgreementText, onAgree, onDisagree, null);

    public void ShowNext(Action onNext) => Show(InformationText, null, null, onNext);

    public void Hide() => SceneObject.SetActive(false);

    /// <summary>
    /// A null action hides the button and clears the handler of an earlier showing. The label is
    /// set in either case, so each button needs a UILabel beneath it, or this throws.
    /// </summary>
    private static void Offer(GUIButtonClickAction button, int textId, Action? action)
    {
        button.SceneObject.SetActive(action != null);
        button.OnClickAction = action;
        button.GetComponentInChildren<UILabel>(true)!.Text = Texts.Get(textId);
    }

    private void Show(int textId, Action? onAgree, Action? onDisagree, Action? onNext)
    {
        SceneObject.SetActive(true);
        m_labelHeader.Text = Texts.Get(HeaderText);
        m_labelText.Text = Texts.Get(textId);
        Offer(m_okAction, AgreeText, onAgree);
        Offer(m_cancelAction, DisagreeText, onDisagree);
        Offer(m_nextAction, NextText, onNext);
    }
}
