namespace Engine;

/// <summary>
/// The free part of an atlas page: all below a line of steps. Each picture goes as far up as it can, so that a page holds
/// pictures of all sizes without gaps that count.
/// </summary>
internal sealed class AtlasSpace(int size)
{
    readonly List<(int Left, int Top)> steps = [(0, 0)];

    /// <summary>The place of a picture, counted from the top left; false when there is none.</summary>
    public bool Take(int width, int height, out int left, out int top)
    {
        int best = 0;
        top = int.MaxValue;
        for (int i = 0; i < steps.Count && steps[i].Left + width <= size; i++)
            if (TopFrom(i, width) is var free && free < top)
                (best, top) = (i, free);
        left = steps[best].Left;
        if (top > size - height)
            return false;
        Cover(best, width, top + height);
        return true;
    }

    /// <summary>How far up a picture can go that begins at a step.</summary>
    int TopFrom(int first, int width)
    {
        int top = 0, right = steps[first].Left + width;
        for (int i = first; i < steps.Count && steps[i].Left < right; i++)
            top = Math.Max(top, steps[i].Top);
        return top;
    }

    void Cover(int first, int width, int bottom)
    {
        int end = first, left = steps[first].Left, right = left + width;
        while (end < steps.Count && steps[end].Left < right)
            end++;
        int rest = steps[end - 1].Top;
        if (right < (end < steps.Count ? steps[end].Left : size))
            steps.Insert(end, (right, rest));
        steps.RemoveRange(first, end - first);
        steps.Insert(first, (left, bottom));
    }
}
