/*
 * Builds a 1240 by 700 sheet from a template and fills it with square cells. Show picks the cell
 * size and walks the atlas names in order, ShowSprite decides how one sprite is presented and
 * labels it, and AddSprite makes the widgets. Places count from the centre of the sheet, and
 * depths put the names above the sprites.
 */
namespace Engine;

/// <summary>All sprites of an atlas side by side: icons at two sizes, frames with their name in them.</summary>
internal static class SpriteSheet
{
    const int Width = 1240, Height = 700;

    public static SceneObject Show(Transform parent, SpriteAtlas atlas)
    {
        SceneObject sheet = SceneObject.Clone(Templates.Read("view sheet\n  sprite back image=panel mode=sliced stretch=0,0,0,0"), parent, false);
        IReadOnlyList<string> names = atlas.Names;
        int columns = 1;
        // Adds columns until whole rows of square cells hold all names: 10 names stop at 5
        // columns, where cells are 248 wide and 2 rows fit into 700. Without names one column
        // stays.
        while (columns * (int)(Height / (Width / (float)columns)) < names.Count)
            columns++;
        int cell = Width / columns;
        for (int i = 0; i < names.Count; i++)
        {
            // Rows run downward from the top left; with cells of 248 the first centre is (−496,
            // 226).
            var place = new Vector3(-Width / 2 + (i % columns + 0.5f) * cell, Height / 2 - (i / columns + 0.5f) * cell, 0);
            if (atlas[names[i]] is { } sprite)
                ShowSprite(sheet, atlas, sprite, place, cell);
        }
        return sheet;
    }

    static void ShowSprite(SceneObject sheet, SpriteAtlas atlas, AtlasSprite sprite, Vector3 place, int cell)
    {
        if (sprite.HasBorder)
            AddSprite(sheet, atlas, sprite, place, cell - 6, cell / 2);
        else
        {
            AddSprite(sheet, atlas, sprite, place + new Vector3(-cell * 0.15f, cell * 0.1f, 0), cell * 6 / 10, cell * 6 / 10);
            AddSprite(sheet, atlas, sprite, place + new Vector3(cell * 0.32f, cell * 0.25f, 0), cell * 3 / 10, cell * 3 / 10);
        }
        UILabel name = LoomTools.AddChild<UILabel>(sheet);
        (name.Width, name.Height, name.FontSize, name.Depth, name.MaxLines) = (cell - 6, 14, 11, 2, 1);
        // A frame carries its name in the middle, an icon below it.
        name.Transform.LocalPosition = place - new Vector3(0, sprite.HasBorder ? 0 : cell * 0.38f, 0);
        name.Text = sprite.Name;
    }

    static void AddSprite(SceneObject sheet, SpriteAtlas atlas, AtlasSprite sprite, Vector3 place, int width, int height)
    {
        UISprite shown = LoomTools.AddChild<UISprite>(sheet);
        (shown.Atlas, shown.SpriteName, shown.Width, shown.Height, shown.Depth) = (atlas, sprite.Name, width, height, 1);
        shown.Mode = sprite.HasBorder ? SpriteMode.Sliced : SpriteMode.Simple;
        shown.Transform.LocalPosition = place;
    }
}
