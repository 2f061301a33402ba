namespace com.stonecrow.vyr.scenes.main.gui.levelup;

/// <summary>A box that opens, and what was in it. A click on a boost explains it.</summary>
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
        AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntBoxOpen);
        m_box.Play("open");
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
    [FromTemplate] private UILabel m_title = null!, m_value = null!;
    [FromTemplate] private GUIMainAdsBoxRewardItem m_reward = null!;
    [FromTemplate] private SceneObject m_track = null!;
    [FromTemplate] private UIProgressBar m_progressBar = null!;
    [FromTemplate] private UIWidget m_widthMeasure = null!;
    [FromTemplate] private UISprite[] m_boxIcons = [];
    [FromTemplate] private UILabel[] m_boxLabels = [];

    protected override void Begin(GiftBoxNotificationMessage box)
    {
        m_title.Text = Texts.Get(box.BarStrInfo);
        m_reward.Initiate(box.Item, box.Color);
        int length = box.BarEnd - box.BarStart;
        m_track.SetActive(box.Value >= 0 && length > 0);
        if (box.Value < 0 || length <= 0)
            return;
        m_value.Text = Texts.Format(box.BarStrTemplate, box.Value);
        m_progressBar.Value = Math.Clamp((float)(box.Value - box.BarStart) / length, 0, 1);
        foreach (var (index, value) in ((int[])[box.BarStart, .. box.BarValues]).Index())
        {
            m_boxIcons[index].SpriteName = IconOf(box.BarColors[index]);
            m_boxLabels[index].Text = $"{value}";
            var place = m_boxIcons[index].Transform;
            place.LocalPosition = place.LocalPosition with { X = ((float)(value - box.BarStart) / length - 0.5f) * m_widthMeasure.Width };
        }
    }

    private static string IconOf(int color) => color switch
    {
        GiftBoxNotificationMessage.COLOR_RED => "ico_box_red",
        GiftBoxNotificationMessage.COLOR_GOLD => "ico_box_yellow",
        GiftBoxNotificationMessage.COLOR_EPIC => "ico_box_special",
        _ => "ico_box_blue",
    };
}

/// <summary>A box with words of the server's own.</summary>
public sealed class GUIMainGiftBoxAdsWindow : GUIMainNotice<GiftBoxSimpleMessage>
{
    [FromTemplate] private UILabel m_title = null!, m_comment = null!;
    [FromTemplate] private GUIMainAdsBoxRewardItem m_reward = null!;

    protected override void Begin(GiftBoxSimpleMessage box)
    {
        (m_title.Text, m_comment.Text) = (Texts.Expand(box.Str1), Texts.Expand(box.Str2));
        m_reward.Initiate(box.Item, box.Color);
    }
}
