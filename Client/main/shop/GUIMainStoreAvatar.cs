/*
 * Previews heads and backgrounds on the player and lets him wear them. The list's FindFirst sets
 * the maker to what the player wears and gives the tile to begin with. Show of the maker then
 * replaces one half of the pair, redraws the figure and calls back into the list, which marks the
 * head's tile. The button wears the pair or, when part of it isn't owned, leads back to the tiles
 * of what is missing. List and maker reach each other through the store window, so that window
 * must exist before they are used.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>Heads and backgrounds, one to an article. It opens at the player's own head.</summary>
public sealed class GUIMainStoreAvatarsReconstructor : StoreList
{
    public void UpdateAccepts(AvatarElement head)
    {
        // Goes over every tile, so the mark of the head before goes out in the same pass that
        // lights the new one.
        foreach (var tile in Items.Cast<GUIMainStoreAvatar>())
            tile.IsInMaker(tile.Element.Id == head.Id);
    }

    public void BlinkElement(AvatarElement element)
    {
        foreach (var tile in TilesOf(element))
            tile.Blink();
    }

    /// <summary>Leads to where the element is sold.</summary>
    public void SelectItem(AvatarElement element)
    {
        var tile = TilesOf(element).FirstOrDefault();
        // An element without a tile leaves the selection as it is.
        if (tile != null)
            SelectItem(tile.Goods.Id);
    }

    protected override StoreCard? FindFirst()
    {
        // Has to run before the maker's first Show, which sets one half of the pair and reads the
        // Name of both.
        MainUI.Screen.GUIDispatcher.StoreWindow!.GoodsInfo.AvatarMaker.Initiate();
        // Tiles of the worn head come first and then the whole list, so a head that isn't listed
        // falls back to the first tile, and an empty list gives null.
        return TilesOf(MainUI.Player.Avatar.Head).Concat(Items).FirstOrDefault();
    }

    private IEnumerable<GUIMainStoreAvatar> TilesOf(AvatarElement element) =>
        Items.Cast<GUIMainStoreAvatar>().Where(tile => tile.Element.Id == element.Id);
}

/// <summary>A head or background, locked until the player has it.</summary>
public sealed class GUIMainStoreAvatar : StoreCard
{
    private const int OwnedText = 47052;

    [FromTemplate] private UISprite m_back = null!, m_over = null!;
    [FromTemplate] private UILabel m_owned = null!;
    [FromTemplate] private SceneObject m_block = null!, m_accept = null!;
    [FromTemplate] private Tween m_blinkSprite = null!;

    /// <summary>
    /// Needs goods that give at least one avatar element; an empty list would fail here.
    /// </summary>
    public AvatarElement Element => Goods.GiveAvatars[0];

    /// <summary>
    /// A background gets the empty picture, because Fill lays its sprite into m_over instead.
    /// </summary>
    protected override string Picture => Element.Type == AvatarElement.TYPE_HEAD ? Element.Name : "ava_empty";

    /// <summary>The maker shows it. One that the player doesn't have keeps its lock.</summary>
    public void IsInMaker(bool isShown) => m_accept.SetActive(isShown && IsOwned);

    public void Blink()
    {
        m_blinkSprite.ResetToBeginning();
        m_blinkSprite.Play();
    }

    protected override void Fill()
    {
        // Depends on the player's fraction and not on the element: with fraction 2 it is
        // ava_back_f2_01 on each tile.
        m_back.SpriteName = $"ava_back_f{MainUI.Player.Fraction.Id}_01";
        m_over.SpriteName = Element.Type == AvatarElement.TYPE_BACKGROUND ? Element.Name : "";
        m_block.SetActive(!IsOwned);
        m_owned.Text = IsOwned ? Texts.Get(OwnedText) : "";
    }
}

/// <summary>Shows the player with the head and background that were looked at last, and puts them on.</summary>
public sealed class GUIMainStoreInfoAvatarMaker : SceneComponent
{
    private const int MissingText = 127, HeaderText = 128, DoneText = 883, WearText = 47053;

    [FromTemplate] private UILabel m_header = null!;
    [FromTemplate] private GUIMainActionButton m_button = null!;
    [FromTemplate] private UISprite m_avatar = null!, m_back = null!, m_over = null!;

    /// <summary>
    /// Null until Initiate has run.
    /// </summary>
    private AvatarElement m_avatarE = null!, m_backE = null!;

    private static GUIMainStoreAvatarsReconstructor Shop => MainUI.Screen.GUIDispatcher.StoreWindow!.StoreAvatarsReconstructor;

    /// <summary>Begins with what the player wears.</summary>
    public void Initiate() => (m_avatarE, m_backE) = (MainUI.Player.Avatar.Head, MainUI.Player.Avatar.Background);

    public void Show(AvatarElement element)
    {
        SceneObject.SetActive(true);
        // What isn't a background goes in as a head. The other half stays, so looking at head A
        // and then at background B shows A on B.
        if (element.Type == AvatarElement.TYPE_BACKGROUND)
            m_backE = element;
        else
            m_avatarE = element;
        m_back.SpriteName = $"ava_back_f{MainUI.Player.Fraction.Id}_01";
        m_over.SpriteName = m_backE.Name;
        m_avatar.SpriteName = m_avatarE.Name;
        Shop.UpdateAccepts(m_avatarE);
        ShowButton();
    }

    public void Hide() => SceneObject.SetActive(false);

    protected override void OnCreated()
    {
        m_header.Text = Texts.Get(HeaderText);
        m_button.SetText(0, Texts.Get(WearText));
    }

    private static bool IsOwned(AvatarElement element) => MainUI.Player.AvatarElements.Exists(owned => owned.Id == element.Id);

    private void ShowButton()
    {
        var worn = MainUI.Player.Avatar;
        // Both halves have to match: the worn head on another background still offers the button.
        var isWorn = worn.Head.Id == m_avatarE.Id && worn.Background.Id == m_backE.Id;
        m_header.SetActive(!isWorn);
        if (isWorn)
            m_button.ShowHidden();
        else
            m_button.Show(Make);
    }

    private void Make()
    {
        // Keeps the order head, background. With both missing the list selects the head, while
        // both tiles blink.
        AvatarElement[] missing = [.. new[] { m_avatarE, m_backE }.Where(element => !IsOwned(element))];
        if (missing.Length == 0)
        {
            // The request takes a whole avatar, so the frame worn now is passed along to stay the
            // same.
            HeadProxy.UseGameIcon(new Avatar { Head = m_avatarE, Background = m_backE, HeadFrameId = MainUI.Player.Avatar.HeadFrameId }, _ => OnMade());
            return;
        }
        MainUI.Hint(Texts.Get(MissingText));
        Shop.SelectItem(missing[0]);
        Array.ForEach(missing, Shop.BlinkElement);
    }

    private void OnMade()
    {
        MainUI.Screen.CommonInfoWindow.InfoFeed.AddMessageFmt(
            DoneText, InfoFeedIconNames.Store, InfoFeedIconColors.White, FeedbackNotificatorHelper.IFMain);
        // Compares the pair with the player's avatar again, which decides whether the button is
        // still offered.
        ShowButton();
    }
}
