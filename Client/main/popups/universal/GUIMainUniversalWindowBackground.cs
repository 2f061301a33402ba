namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>The frame of a universal window, and its picture, which lies at the side or corner that the server names.</summary>
public sealed class GUIMainUniversalWindowBackground : SceneComponent
{
    /// <summary>How the server counts the places from left to right, and from top to bottom: both ends first, then the middle.</summary>
    private static readonly int[] places = [0, 2, 1];

    [FromTemplate] private UISprite m_border = null!;
    [FromTemplate] private GUIServerPicture m_image = null!;

    public void Initiate(int width, int height, UWBackground? background)
    {
        (m_border.Width, m_border.Height) = (width, height);
        if (background != null)
            Align(background.hAlign, background.vAlign);
        m_image.Load(background?.Url, ResourceCategory.Texture, picture =>
        {
            if (picture != null)
                (m_image.Widget.Width, m_image.Widget.Height) = (picture.Width, picture.Height);
        });
    }

    public void OnWindowClose() => m_image.Clear();

    private void Align(int horizontal, int vertical)
    {
        if (horizontal < 0 || horizontal >= places.Length || vertical < 0 || vertical >= places.Length)
            return;
        int column = places[horizontal], row = places[vertical];
        m_image.Widget.Pivot = (UIPivot)(row * places.Length + column);
        m_image.Transform.LocalPosition = new((column - 1) * m_border.Width / 2f, (1 - row) * m_border.Height / 2f, 0);
    }
}
