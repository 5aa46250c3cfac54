using Pelvane.Drama.Player;
using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama;

/// <summary>Something that happens to an element or to the whole display, for so many milliseconds.</summary>
public abstract record Effect(int Duration)
{
    /// <param name="player">Plays the scene.</param>
    /// <param name="position">What may move.</param>
    /// <param name="element">What may change its look.</param>
    /// <param name="ct">Ends the effect where it is.</param>
    protected internal abstract Task RunAsync(DramaPlayer player, Point position, Element element, CancellationToken ct);
}
