/*
 * Runs the cat as an endless routine that draws a walk, a short wait or an idle act in each round.
 * SetCharacterCat must come first, since the routine needs its figure and starting cell. A click
 * only sets _isCatTapped; UntilCatTapped then cuts the current step short, and the top of the loop
 * clears the flag and starts the flight.
 */
using System.Collections;
using InGame;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Audio;

namespace Pelvane.Gloamvale.Pages.Home;

/// <content>The cat strolls, grooms and naps, and bolts when it is clicked.</content>
public sealed partial class HomePageCharacter
{
    private const int CatImageId = 4;
    private const int FlightMoves = 10;

    private SSCharacter _characterCat = null!;
    private bool _isCatTapped;

    private static IPlayList RandomCatMew() => CosmeticRandom.Shared.Next(3) switch
    {
        0 => SoundEffects.Cat1,
        1 => SoundEffects.Cat2,
        _ => SoundEffects.Cat3,
    };

    private NodePosition SetCharacterCat()
    {
        var start = CatGrid.Cells[CosmeticRandom.Shared.Next(CatGrid.Cells.Count)];
        _characterCat = SSCharacter.Create(CharacterType.HomeNpc, CatImageId, _sprites);
        _characterCat.Place(start.ToVector(CatGrid.StartPosition));
        return start;
    }

    private IEnumerator MoveCharacterCatIterator(NodePosition position)
    {
        // The default equals cell (0, 0), so a cat that starts beside that cell takes its first
        // step elsewhere.
        var previous = default(NodePosition);
        var flightMovesLeft = 0;
        while (true)
        {
            if (_isCatTapped)
            {
                this.Play(RandomCatMew());
                (_isCatTapped, flightMovesLeft) = (false, FlightMoves);
            }

            var draw = CosmeticRandom.Shared.Next(100);
            // Of 100 draws 85 walk, 10 wait and 5 idle; a fleeing cat always walks.
            if (draw >= 85 && flightMovesLeft == 0)
            {
                yield return draw < 95 ? UntilCatTapped(Wait(1)) : Idle();
                continue;
            }

            var next = CatGrid.ChooseNext(position, previous, CosmeticRandom.Shared);
            var (from, to) = (position.ToVector(CatGrid.StartPosition), next.ToVector(CatGrid.StartPosition));
            _characterCat.PlayWalk(Walking.GetDirection(from, to));
            // The flight counts down from 10: nine moves at 400, the last at 200. A move cut short
            // still counts its cell as reached.
            yield return UntilCatTapped(_characterCat.CreateMoveAnimation(from, to, speed: flightMovesLeft switch { 0 => 120, 1 => 200, _ => 400 }));
            if (flightMovesLeft > 0 && --flightMovesLeft == 0)
            {
                yield return UntilCatTapped(Wait(4));
            }

            (previous, position) = (position, next);
        }
    }

    private IEnumerator Idle()
    {
        yield return UntilCatTapped(Wait(2));
        // The bound is drawn anew at each check, so one act is certain, a second has a chance of
        // 2/3, and a third after that 1/3.
        for (var done = 0; done < CosmeticRandom.Shared.Next(1, 4); done++)
        {
            yield return CatAct(CosmeticRandom.Shared.Next(2) == 0 ? _characterCat.PlayScratch : _characterCat.PlayYawn);
        }

        if (CosmeticRandom.Shared.Next(100) < 75)
        {
            yield return UntilCatTapped(Wait(0.2f));
            yield return CatAct(_characterCat.PlaySleepJustOnce);
            _characterCat.StopAnimation();
            yield return UntilCatTapped(Wait(10));
            yield return CatAct(_characterCat.PlayYawn);
        }

        _characterCat.PlayWalk(Dir.SW);
        yield return UntilCatTapped(Wait(1));
    }

    private IEnumerator CatAct(Action play) => UntilCatTapped(Act(_characterCat, play));

    /// <summary>
    /// Drops what steps yields and gives null instead, so steps must not nest routines; Idle
    /// therefore has to be wrapped part by part.
    /// </summary>
    private IEnumerator UntilCatTapped(IEnumerator steps)
    {
        while (!_isCatTapped && steps.MoveNext())
        {
            yield return null;
        }
    }
}
