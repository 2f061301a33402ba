/*
 * Makes a bare piece of interface look as if it were in use. Fill works in a fixed order: it
 * copies rows into the lists, switches hidden parts on and then draws pictures into empty
 * textures. Each step also reaches what the earlier ones have added or uncovered.
 */
namespace Engine;

/// <summary>Shows a piece of interface as if a game had filled it: rows in the lists, hidden parts, pictures.</summary>
internal static class SampleContent
{
    const int PictureSize = 256;

    static readonly string[] pictures = ["ico_info_unit", "ico_info_building", "ico_info_mine", "ico_box_blue", "ico_info_nuclear", "ico_units"];

    public static void Fill(SceneObject view, int rows)
    {
        foreach (UILayout list in view.GetComponentsInChildren<UILayout>(true))
            AddRows(list, rows);
        // Marks of toggles stay as they are, since a visible one would make its toggle look
        // chosen. They are gathered after the rows are added, to include those of the copies.
        HashSet<SceneObject> marks =
            [.. view.GetComponentsInChildren<UIToggle>(true).Where(toggle => toggle.Mark != null).Select(toggle => toggle.Mark!.SceneObject)];
        // Hidden children of a layout are left out too: they are the patterns for its rows.
        foreach (Transform part in view.GetComponentsInChildren<Transform>(true))
            if (!part.SceneObject.ActiveSelf && part.Parent != null && part.Parent.GetComponent<UILayout>() == null
                && !part.Name.Contains("Debug") && !marks.Contains(part.SceneObject))
                part.SceneObject.SetActive(true);
        int next = 0;
        // Without the argument, textures that are still hidden are passed over.
        foreach (UITexture texture in view.GetComponentsInChildren<UITexture>())
            if (texture.MainTexture == null)
                texture.MainTexture = DrawPicture(pictures[next++ % pictures.Length], texture);
    }

    /// <summary>Copies of its hidden row; the first one is chosen where one can be.</summary>
    static void AddRows(UILayout list, int count)
    {
        Transform? row = null;
        foreach (Transform child in list.Transform)
        {
            // A list with a visible child has content of its own and is left alone.
            if (child.SceneObject.ActiveSelf)
                return;
            row = row == null ? child : row;
        }
        for (int i = 0; i < count && row != null; i++)
        {
            SceneObject copy = LoomTools.AddChild(list.SceneObject, row.SceneObject)!;
            if (i == 0 && copy.GetComponent<UIToggle>().IsAlive(out UIToggle? toggle))
                toggle.Value = true;
        }
        list.RepositionNext = true;
    }

    static Texture2D? DrawPicture(string name, UITexture target)
    {
        if (SpriteAtlas.Default[name] is not { } sprite)
            return null;
        // The picture has the proportions of its target: for 400 by 200 it is 256 by 128, with a
        // sprite of 96. The limits of 1 guard against a size of zero.
        int width = PictureSize, height = Math.Max(PictureSize * target.Height / Math.Max(target.Width, 1), 1), size = Math.Min(width, height) * 3 / 4;
        AtlasPlace place = SpriteAtlas.Default.Draw(sprite, size, size);
        var picture = new Texture2D(width, height);
        // UV counts from the bottom, pixel rows from the top. On a page 512 high, Y 0.75 and
        // height 0.125 give row 64.
        int left = (int)MathF.Round(place.UV.X * place.Page.Width), top = (int)MathF.Round((1 - place.UV.Y - place.UV.Height) * place.Page.Height);
        // Copies row by row into the middle; in the example above 16 rows and 80 columns stay free
        // on either side.
        for (int row = 0; row < size; row++)
            place.Page.Pixels.AsSpan((top + row) * place.Page.Width + left, size)
                .CopyTo(picture.Pixels.AsSpan(((height - size) / 2 + row) * width + (width - size) / 2));
        return picture;
    }
}
