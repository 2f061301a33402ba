/*
 * Leads the player through a rating in two stages held by one window. Fill starts with the stars;
 * OnOkClick sends the rating and either closes the window and offers the store, or has ShowStage
 * swap the stars for a text field. The store's address is the window's data: Show pushes it and
 * CloseActive gives it back.
 */
namespace com.stonecrow.vyr.scenes.main.gui.social;

/// <summary>Asks for one to five stars. Five lead to the game's page in a store, fewer to a written review for the server.</summary>
public sealed class GUIMainGameRatingWindow : GUIMainPopup<string>
{
    private const int QuestionText = 117, StoreText = 142, AlmostText = 2232, SorryText = 2233, ThanksText = 2258;
    /// <summary>
    /// Sent in place of a rating; it can't be mistaken for one, as the buttons give 1 and up.
    /// </summary>
    private const int RemindLater = 0;

    [FromTemplate] private UILabel m_text = null!;
    [FromTemplate] private GUIMainActionButton[] m_starButtons = [];
    [FromTemplate] private SceneObject[] m_stars = [];
    [FromTemplate] private SceneObject m_pictureConf = null!, m_pictureRes = null!;
    [FromTemplate] private GUIMainActionButton m_okButton = null!, m_sendReviwButton = null!;
    [FromTemplate] private SceneObject m_starsBlock = null!, m_reviewBlock = null!;
    [FromTemplate] private UITextField m_input = null!;

    public int StarsSelected
    {
        get;
        set
        {
            field = value;
            // The index starts at 0, so a value of 3 lights the stars 0, 1 and 2.
            foreach (var (index, star) in m_stars.Index())
                star.SetActive(index < value);
            // Without a star there is no action to offer, so OK is grey and a rating of 0 can't be
            // sent from there.
            m_okButton.OfferOrGrey(value > 0 ? OnOkClick : null);
        }
    }

    private static GUIDialogWindow Dialog => ClientMainContext.Screen.DialogWindow;

    /// <summary>
    /// Without a store address the public web page is opened instead.
    /// </summary>
    public IGUIManagedWindowHandle? Show(string? storeUrl) => Push(string.IsNullOrEmpty(storeUrl) ? ClientConfiguration.PublicWebUrl : storeUrl);

    protected override void Fill(string storeUrl)
    {
        m_pictureConf.SetActive(MainUI.Player.Fraction.Id == Fraction.CONFEDERATION_ID);
        m_pictureRes.SetActive(MainUI.Player.Fraction.Id == Fraction.RESISTANCE_ID);
        foreach (var (index, star) in m_starButtons.Index())
            star.Show(stars => StarsSelected = stars, index + 1);
        // Clears the stars of an earlier showing and greys the OK button through the setter.
        StarsSelected = 0;
        ShowStage(QuestionText, isReview: false);
    }

    private void ShowStage(int textId, bool isReview)
    {
        m_text.Text = Texts.Get(textId);
        m_starsBlock.SetActive(!isReview);
        m_reviewBlock.SetActive(isReview);
        // The field is emptied first, so that the check below greys the send button at each change
        // of stage.
        m_input.Value = "";
        OnReviewChanged();
    }

    private void OnOkClick()
    {
        // Sent before the branch, so the rating counts even if the player writes no review or
        // declines the store.
        ClientMainContext.Network.SendMessageAsync(new RateGameAnswer { Value = StarsSelected });
        // The number of buttons is the highest rating. With five of them, 5 goes on to the store,
        // 4 gets AlmostText, and 1 to 3 get SorryText.
        if (StarsSelected < m_starButtons.Length)
        {
            ShowStage(StarsSelected == m_starButtons.Length - 1 ? AlmostText : SorryText, isReview: true);
            return;
        }
        var storeUrl = CloseActive();
        Dialog.Show(Texts.Get(StoreText), GUIDialogWindowButtons.Ok, FeedbackNotificatorHelper.VibroWarning, answer =>
        {
            if (answer.Result == GUIDialogWindowResult.Ok)
                DeviceInfo.OpenUrl(storeUrl);
        });
    }

    private void OnCloseClick()
    {
        // In the review stage the rating has already been sent, so closing there must not send
        // RemindLater after it.
        if (m_starsBlock.ActiveSelf)
            ClientMainContext.Network.SendMessageAsync(new RateGameAnswer { Value = RemindLater });
        CloseActive();
    }

    private void OnReviewChanged() => m_sendReviwButton.OfferOrGrey(m_input.Value != "" ? SendReview : null);

    private void SendReview()
    {
        if (m_input.Value == "")
            return;
        ClientMainContext.Network.SendMessageAsync(new RateReviewRequest { Review = m_input.Value });
        CloseActive();
        Dialog.ShowMessage(Texts.Get(ThanksText));
    }
}

/// <summary>A page of one text, which its template names.</summary>
public sealed class GUIMainSocialWindow : GUIMainAbstractWindow;
