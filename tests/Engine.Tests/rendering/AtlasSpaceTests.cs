/*
 * Takes places of random sizes from one AtlasSpace until it refuses, marks their pixels to find
 * any overlap, and demands that more than three quarters of the page be covered by then.
 */
namespace Engine.Tests;

public class AtlasSpaceTests
{
    [Fact]
    public void A_page_is_filled_by_pictures_of_all_sizes_without_overlap()
    {
        const int Size = 512;
        var space = new AtlasSpace(Size);
        bool[,] isTaken = new bool[Size, Size];
        var random = new Random(1);
        int covered = 0;
        while (true)
        {
            int largest = random.Next(8) == 0 ? 100 : 20, width = random.Next(4, largest), height = random.Next(4, largest);
            // The first refusal ends the test, even if a smaller picture would still fit.
            if (!space.Take(width, height, out int left, out int top))
                break;
            for (int x = left; x < left + width; x++)
                for (int y = top; y < top + height; y++)
                {
                    Assert.False(isTaken[x, y]);
                    isTaken[x, y] = true;
                }
            covered += width * height;
        }
        Assert.True(covered > Size * Size * 0.75, $"Only {covered} of {Size * Size} pixels are covered.");
    }
}
