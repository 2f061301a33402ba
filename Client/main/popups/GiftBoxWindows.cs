namespace com.stonecrow.vyr.scenes.main.gui.levelup;

/// <summary>A box and what is in it, seen when it has been opened. A click on a boost explains it.</summary>
public sealed class GUIMainAdsBoxRewardItem : SceneComponent
{
    [FromTemplate] private ClipPlayer m_box = null!, m_prize = null!;
    [FromTemplate] private UISprite m_chest = null!, m_lid = null!, m_firstSprite = null!;
    [FromTemplate] private UILabel m_count = null!;

    /// <summary>By the number that the server calls them: blue, red, gold, epic, and the two of the campaign.</summary>
    [FromTemplate] private Color[] m_colors = [];

    private LotteryItem m_item = null!;

    public void Initiate(LotteryItem item, int color)
    {
        m_item = item;
        m_chest.Color = m_lid.Color = m_colors[color >= 0 && color < m_colors.Length ? color : 0];
        GUIPromoHelper.MakeLotteryItem(item, m_firstSprite, null, m_count, null);
        m_box.Play("closed");
        m_prize.SetActive(false);
    }

    public void Open()
    {
        AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntBoxOpen);
        m_box.Play("open");
        m_prize.SetActive(true);
        m_prize.Play("anim_box_battle_result_4");
    }

    public void OnHintClick()
    {
        if (m_item.GiveItem is BoostType boost)
            MainUI.Screen.GUIHintBox.Show(Texts.Expand(boost.Name).ToUpperIgnoreTurkish() + "\n" + Texts.Expand(boost.Description));
    }
}

/// <summary>A box that was won on a track: a bar shows how far it is to the next ones.</summary>
public sealed class GUIMainGiftBoxWindow : GUIMainNotice<GiftBoxNotificationMessage>
{
    /// <summary>Up to here along the bar there is no room for the value at the left of its end.</summary>
    private const float RoomForValue = 0.12f;

    [FromTemplate] private UILabel m_title = null!, m_value = null!;
    [FromTemplate] private GUIMainAdsBoxRewardItem m_reward = null!;
    [FromTemplate] private SceneObject m_progressBarObject = null!;
    [FromTemplate] private UIProgressBar m_progressBar = null!;
    [FromTemplate] private UIWidget m_widthMeasure = null!;
    [FromTemplate] private UISprite[] m_boxIcons = [], m_boxLines = [];
    [FromTemplate] private UILabel[] m_boxLabels = [];

    /// <summary>Of the marks' lines, by the colour of the box.</summary>
    [FromTemplate] private Color[] m_boxColors = [];

    protected override void Begin(GiftBoxNotificationMessage box)
    {
        m_title.Text = Texts.Get(box.BarStrInfo);
        m_reward.Initiate(box.Item, box.Color);
        m_reward.Open();
        m_progressBarObject.SetActive(HasTrack(box));
        if (!HasTrack(box))
            return;
        foreach (var (index, value) in ((int[])[box.BarStart, .. box.BarValues]).Index())
            ShowMark(index, value, box.BarColors[index], PlaceOf(value, box));
    }

    protected override void Resume(GiftBoxNotificationMessage box)
    {
        if (HasTrack(box))
            StartRoutine(FillBar(Math.Clamp(PlaceOf(box.Value, box), 0, 1), Texts.Format(box.BarStrTemplate, box.Value)));
    }

    private static bool HasTrack(GiftBoxNotificationMessage box) => box.Value >= 0 && box.BarEnd > box.BarStart;

    private static float PlaceOf(int value, GiftBoxNotificationMessage box) => (float)(value - box.BarStart) / (box.BarEnd - box.BarStart);

    private void ShowMark(int index, int value, int color, float place)
    {
        m_boxIcons[index].SpriteName = color switch
        {
            GiftBoxNotificationMessage.COLOR_RED => "ico_box_red",
            GiftBoxNotificationMessage.COLOR_GOLD => "ico_box_yellow",
            GiftBoxNotificationMessage.COLOR_EPIC => "ico_box_special",
            _ => "ico_box_blue",
        };
        m_boxLines[index].Color = m_boxColors[color >= 0 && color < m_boxColors.Length ? color : 0];
        m_boxLabels[index].Text = $"{value}";
        Move(m_boxIcons[index].Transform, place);
    }

    /// <summary>The value is written at the end of the bar when it has got there.</summary>
    private IEnumerator FillBar(float end, string value)
    {
        const float Duration = 0.8f;
        m_value.Text = "";
        for (float time = 0; time < Duration; time += Clock.Delta)
        {
            m_progressBar.Value = end * time / Duration;
            yield return null;
        }
        m_progressBar.Value = end;
        m_value.Pivot = end <= RoomForValue ? UIPivot.Left : UIPivot.Right;
        m_value.Text = value;
        Move(m_value.Transform, end);
    }

    private void Move(Transform mark, float place) =>
        mark.LocalPosition = mark.LocalPosition with { X = (place - 0.5f) * m_widthMeasure.Width };
}

/// <summary>A box with words of the server's own. It comes open, or as an offer: then it stays closed until somebody calls <see cref="ShowAfter"/>.</summary>
public sealed class GUIMainGiftBoxAdsWindow : GUIMainNotice<Message>
{
    [FromTemplate] private UILabel m_title = null!, m_comment = null!;
    [FromTemplate] private GUIMainAdsBoxRewardItem m_rewardItem = null!;
    [FromTemplate] private SceneObject m_buttonSkip = null!, m_buttonNext = null!;

    /// <summary>Opens the box that was offered.</summary>
    public void ShowAfter()
    {
        m_rewardItem.Open();
        m_buttonSkip.SetActive(false);
        m_buttonNext.SetActive(true);
    }

    protected override void Begin(Message message)
    {
        if (message is GiftBoxAdsMessage offer)
            ShowClosed(offer.Item, offer.Color, offer.Str1, offer.Str2);
        else if (message is GiftBoxSimpleMessage box)
        {
            ShowClosed(box.Item, box.Color, box.Str1, box.Str2);
            ShowAfter();
        }
    }

    private void ShowClosed(LotteryItem item, int color, string title, string comment)
    {
        (m_title.Text, m_comment.Text) = (Texts.Expand(title), Texts.Expand(comment));
        m_rewardItem.Initiate(item, color);
        m_buttonSkip.SetActive(true);
        m_buttonNext.SetActive(false);
    }
}
