/*
 * Starts with 500 lanterns, and alters the observable list by one random step per call.
 */
using GeneratedCommon.Data;

namespace Gloamvale.Play.Tests.Navigation;

/// <summary>A stock of lanterns that never rests.</summary>
internal sealed class LanternHall
{
    /// <summary>
    /// The fixed seed repeats the same changes in each run.
    /// </summary>
    private readonly Random _random = new(1);
    private int _last = 500;

    public LanternHall() => Lanterns.AddRange(Enumerable.Range(1, _last).Select(static number => new Lantern(number, number * 15)));

    public RangeObservableCollection<Lantern> Lanterns { get; } = [];

    /// <summary>Adds a lantern, takes one away, or gives one another price.</summary>
    public void ChangeOne()
    {
        var place = _random.Next(Lanterns.Count);
        switch (_random.Next(3))
        {
            case 0:
                // The number is raised before the price is worked out, so the first new one is
                // lantern 501 for 7515. Numbers of removed lanterns are never used again.
                Lanterns.Insert(place, new Lantern(++_last, _last * 15));
                break;
            case 1:
                Lanterns.RemoveAt(place);
                break;
            default:
                Lanterns[place] = Lanterns[place] with { Price = Lanterns[place].Price + 1 };
                break;
        }
    }
}
