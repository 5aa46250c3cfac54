using System.Collections;
using System.Numerics;
using InGame;
using Pelvane.Gloamvale.Pages.Home;

namespace Pelvane.Gloamvale.Pages.Ranch;

/// <summary>The cat who looks after the ranch. He sleeps until somebody wants to talk.</summary>
internal sealed class Rancher : IDisposable
{
    private const int ImageId = 4;
    private const float RestSeconds = 0.35f;

    /// <summary>By the fence, where no monster walks.</summary>
    private static readonly Vector2 Bed = new(72, 425);

    private readonly SSCharacter _cat;
    private readonly FigureButton _button;
    private Routine? _talk;
    private bool _isAwake;

    /// <param name="root">Runs his routine.</param>
    /// <param name="sprites">Takes his sprite.</param>
    /// <param name="button">Wakes him.</param>
    /// <param name="talk">Plays what he has to say.</param>
    public Rancher(QuarnBehaviour root, Transform sprites, FigureButton button, Func<Task> talk)
    {
        _cat = SSCharacter.Create(CharacterType.HomeNpc, ImageId, sprites);
        _cat.Place(Bed);
        _cat.OnStatusAdded(StatusType.Sleep);
        _cat.PlaySleep();
        _button = button;
        button.Place = Bed;
        button.Clicked += () => _talk = _isAwake ? _talk : root.StartRoutine(Wake(talk));
    }

    public void Dispose()
    {
        _talk?.Stop();
        _button.Object.Destroy();
        _cat.Dispose();
    }

    private IEnumerator Wake(Func<Task> talk)
    {
        _isAwake = true;
        try
        {
            _cat.DeactivateStatusIcon();
            _cat.PlayWalk(Dir.S);
            yield return talk();

            // Whoever taps through his words often taps once more, but doesn't ask for the next ones.
            yield return new WaitForSeconds(RestSeconds);
        }
        finally
        {
            _isAwake = false;
        }

        _cat.ActivateStatusIcon();
        _cat.PlaySleep();
    }
}
