/*
 * Turns the names of the templates into the entries of the gallery's list. FindAll gives a
 * template the first group of the table that fits its kind and folder, and Describe makes title,
 * heading and icon from the name. Templates without a group, models without an icon and the
 * gallery's own page are left out.
 */
using System.IO;

namespace Engine;

/// <summary>A template as the gallery's page lists it.</summary>
internal sealed record GalleryEntry(string Name, string Title, string Heading, string Icon)
{
    // The first group that fits; models are told apart by their folders.
    static readonly (string Title, string Kind, string Folder, string Icon)[] groups =
    [
        ("Maps", "computed", "", "ico_points"),
        ("Units", "model", "units", ""),
        ("Buildings", "model", "buildings", ""),
        ("Nature", "model", "nature", ""),
        ("Effects", "effect", "", "ico_star"),
        ("Pages", "view", "", "ico_info_space"),
        ("Page parts", "part", "", "ico_info_menu"),
        ("Model parts", "model", "", ""),
    ];

    /// <summary>All that can be seen, in the order of the list: by group, side and name.</summary>
    public static List<GalleryEntry> FindAll()
    {
        HashSet<string> models = [.. ModelIcons.Atlas.Names];
        var found = new List<(int Group, GalleryEntry Entry)>();
        foreach (string name in Templates.Names)
        {
            TemplateSource source = EngineHost.Current.TemplateSystem.FindSource(name)!;
            string? folder = Path.GetFileName(Path.GetDirectoryName(source.File));
            // The order of the table matters: the last group takes models from any folder, so it
            // must stand after those that name one. -1 means that no group fits.
            int group = Array.FindIndex(groups, group => group.Kind == source.Kind && (group.Folder == "" || group.Folder == folder));
            if (group >= 0 && name != GalleryPage.Template && (source.Kind != "model" || models.Contains(name)))
                found.Add((group, Describe(name, group)));
        }
        return [.. found.OrderBy(one => one.Group).ThenBy(one => one.Entry.Heading, StringComparer.Ordinal).Select(one => one.Entry)];
    }

    static GalleryEntry Describe(string name, int group)
    {
        (string title, string kind, _, string icon) = groups[group];
        // Without a colon IndexOf gives -1, and the whole name is kept. A model's icon is its own
        // name, by which GalleryPage recognizes models.
        if (kind != "model" || SideColors.FindSide(name) is not { } side)
            return new(name, ToWords(name[(name.IndexOf(':') + 1)..]), title, kind == "model" ? name : icon);
        return new(name, ToWords(name[side.Prefix.Length..]), $"{ToWords(side.Color)} {title.ToLowerInvariant()}", name);
    }

    /// <summary>
    /// "heavy_tank" becomes "Heavy tank". The name must not be empty.
    /// </summary>
    static string ToWords(string name) => char.ToUpperInvariant(name[0]) + name[1..].Replace('_', ' ');
}
