/*
 * Fills a reward window from one server message: texts, a picture, a row for each item and a
 * medal. Begin rebuilds the rows from a template, because the same window serves later messages.
 * ShowPicture chooses between a named icon and a waiting animation for a picture that is loaded by
 * address. Closing the window clears that picture.
 */
namespace com.stonecrow.vyr.scenes.main.gui.levelup;

/// <summary>A reward with a picture and words of the server's own.</summary>
public sealed class GUIMainCustomReward : GUIMainNotice<RewardNotificationMessage>
{
    [FromTemplate] private UILabel m_title = null!, m_textMessage = null!, m_textTimer = null!;
    [FromTemplate] private UIGrid m_table = null!;
    [FromTemplate] private UITable m_pictures = null!;
    [FromTemplate] private GUIMainCustomRewardItem m_item = null!;
    [FromTemplate] private SceneObject m_medalGo = null!, m_waitingAnimation = null!;
    [FromTemplate] private GUIMainMedal m_medal = null!;
    [FromTemplate] private GUIServerPicture m_texture = null!;
    [FromTemplate] private UISprite m_textureIcon = null!;

    private readonly List<GUIMainCustomRewardItem> m_items = [];

    protected override void Begin(RewardNotificationMessage reward)
    {
        (m_title.Text, m_textMessage.Text, m_textTimer.Text) = (Texts.Expand(reward.HeaderStr), Texts.Expand(reward.String1), Texts.Expand(reward.String2));
        ShowPicture(reward);
        // The rows of the last message go first, and the list is emptied with them, or the next
        // message would destroy them a second time.
        m_items.ForEach(item => LoomTools.Destroy(item.SceneObject));
        m_items.Clear();
        foreach (var item in reward.Items ?? [])
        {
            var row = LoomTools.AddChild(m_table.SceneObject, m_item.SceneObject)!.GetComponent<GUIMainCustomRewardItem>()!;
            row.SetActive(true);
            row.Initiate(item);
            m_items.Add(row);
        }
        m_medalGo.SetActive(reward.Medal != null);
        m_medal.InitiateType(reward.Medal);
        // Comes after the loop, so that the grid is laid out with all rows in it.
        m_table.Reposition();
    }

    public override void OnWindowClose(IGUIManagedWindowHandle windowHandle) => m_texture.Clear();

    private void ShowPicture(RewardNotificationMessage reward)
    {
        bool hasIcon = !string.IsNullOrEmpty(reward.TopIcon);
        m_textureIcon.SetActive(hasIcon);
        m_textureIcon.SpriteName = reward.TopIcon ?? "";
        // The animation needs both a missing icon and an address of at least one character; null
        // and an empty address fail the pattern.
        m_waitingAnimation.SetActive(!hasIcon && reward.TopUrl is [_, ..]);
        m_pictures.Reposition();
        // The picture may arrive after the layout above, so the callback lays out the table again.
        m_texture.Load(reward.TopUrl, ResourceCategory.RewardTexture, _ =>
        {
            m_waitingAnimation.SetActive(false);
            m_pictures.Reposition();
        });
    }
}

public sealed class GUIMainCustomRewardItem : SceneComponent
{
    [FromTemplate] private UILabel m_count = null!;
    [FromTemplate] private UISprite m_firstSprite = null!;

    public void Initiate(RewardItem item)
    {
        m_count.Text = $"{item.Amount}";
        m_firstSprite.SpriteName = item.Icon;
    }
}
