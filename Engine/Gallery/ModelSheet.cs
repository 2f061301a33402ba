/*
 * Lays clones of all models that fit a pattern out in rows under one object, which GalleryStage
 * then shows like a single model. Build first clones, turns and measures them, then finds a row
 * width from their total area, and places them last.
 */
using System.IO.Enumeration;

namespace Engine;

/// <summary>Models side by side in rows, so that they can be compared. Units stand turned, buildings as players place them.</summary>
internal static class ModelSheet
{
    const float Gap = 0.25f, Ratio = 1.1f;

    /// <summary>Of all models whose name fits the pattern.</summary>
    public static SceneObject Build(string pattern)
    {
        var sheet = new SceneObject("sheet");
        var models = new List<(SceneObject Model, Bounds Bounds)>();
        foreach (string name in Templates.Names.Where(name => FileSystemName.MatchesSimpleExpression(pattern, name)))
        {
            if (EngineHost.Current.TemplateSystem.FindSource(name)!.Kind != "model")
                continue;
            SceneObject model = SceneObject.Clone(Templates.Find(name)!, sheet.Transform, false);
            model.Transform.LocalEulerAngles = Axis.Up * (model.Layer == EngineHost.Current.TemplateSystem.Layers.Find("buildings") ? 90 : 40);
            // Measured after the turn, which changes the bounds, and before the model is moved, so
            // that they can serve as offsets below.
            models.Add((model, GalleryStage.BoundsOf(model)));
        }
        if (models.Count == 0)
            throw new InvalidOperationException($"No model is named like '{pattern}'.");
        // The side of a square a little larger than all cells. Four models of 1.75 by 1.75 take 4
        // each with the gap, so the width is √17.6, about 4.2: two in a row.
        float width = MathF.Sqrt(models.Sum(one => (one.Bounds.Size.X + Gap) * (one.Bounds.Size.Z + Gap)) * Ratio);
        Vector2 place = default;
        float depth = 0;
        foreach ((SceneObject model, Bounds bounds) in models)
        {
            // The first model of a row is placed even if it is wider than the row.
            if (place.X > 0 && place.X + bounds.Size.X > width)
                (place, depth) = (new(0, place.Y - depth - Gap), 0);
            // Puts the left edge at place.X and the back edge at place.Y, so that rows line up at
            // the back and go on towards negative Z.
            model.Transform.LocalPosition = new(place.X - bounds.Min.X, 0, place.Y - bounds.Max.Z);
            place.X += bounds.Size.X + Gap;
            depth = MathF.Max(depth, bounds.Size.Z);
        }
        return sheet;
    }
}
