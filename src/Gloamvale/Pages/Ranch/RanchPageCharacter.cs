using System.Collections;
using System.Numerics;
using InGame;
using Pelvane.Gloamvale.Pages.Home;

namespace Pelvane.Gloamvale.Pages.Ranch;

/// <summary>The monsters that wander over the ranch's field.</summary>
internal sealed partial class RanchPageCharacter : IDisposable
{
    /// <summary>Where the cell (0, 0) lies, in units from the middle of the screen.</summary>
    public static readonly Vector2 StartPosition = new(40, 130.25f);

    /// <summary>The cells of the field. The ranch's picture is drawn around them.</summary>
    public static readonly NodePosition[] Nodes =
    [
        .. Row(4, -2, -2), .. Row(3, -4, -4), .. Row(3, -2, 0), .. Row(2, -4, 1), .. Row(1, -4, 2), .. Row(0, -3, 3),
        .. Row(-1, -3, 4), .. Row(-2, -2, 4), .. Row(-3, -1, 4), .. Row(-4, 1, 4), .. Row(-5, 2, 3), .. Row(-6, 2, 3),
    ];

    private readonly QuarnBehaviour _root;
    private readonly Func<int, Task> _showGallery;
    private readonly QuarnObject _cover;
    private readonly Character[] _characters;

    /// <param name="entries">Who is let out.</param>
    /// <param name="root">Runs their routines.</param>
    /// <param name="sprites">Takes their sprites.</param>
    /// <param name="cover">While it is active, nothing on the page can be pressed.</param>
    /// <param name="addButton">Makes a button of a name.</param>
    /// <param name="showGallery">Shows the page of the monster with an id, until the player closes it.</param>
    public RanchPageCharacter(
        IEnumerable<GalleryMasterEnemy> entries,
        QuarnBehaviour root,
        Transform sprites,
        QuarnObject cover,
        Func<string, FigureButton> addButton,
        Func<int, Task> showGallery)
    {
        (_root, _cover, _showGallery) = (root, cover, showGallery);
        _characters = [.. entries.Select(entry => CreateCharacter(entry.EnemyMasters.First()!, sprites, addButton))];
    }

    public void Dispose()
    {
        foreach (var character in _characters)
        {
            character.Dispose();
        }
    }

    private static IEnumerable<NodePosition> Row(int y, int firstX, int lastX) =>
        Enumerable.Range(firstX, lastX - firstX + 1).Select(x => new NodePosition(x, y));

    private static IEnumerable<NodePosition> GetNextPositions(NodePosition current) => NodePosition.Steps.Select(step => current + step).Intersect(Nodes);

    private static IEnumerator MoveCharacterIterator(Character character)
    {
        const int MovePercent = 30;
        const int AttackPercent = 5;
        while (true)
        {
            // Also what is left of a step that a click has cut short.
            yield return character.WalkToNode();
            var draw = CosmeticRandom.Shared.Next(100);
            if (draw < MovePercent)
            {
                var neighbours = GetNextPositions(character.Node).ToArray();
                var ahead = neighbours.Length == 1 ? neighbours : [.. neighbours.Where(node => node != character.PreviousNode)];
                character.HeadFor(ahead[CosmeticRandom.Shared.Next(ahead.Length)]);
            }
            else if (draw < 100 - AttackPercent)
            {
                yield return new WaitForSeconds(1);
            }
            else
            {
                yield return new WaitForSeconds(2);
                character.SsCharacter.PlayAttack(character.Dir);
                yield return character.SsCharacter.WaitAnimation();
                character.SsCharacter.PlayWalk(character.Dir);
                yield return new WaitForSeconds(1);
            }
        }
    }

    private Character CreateCharacter(EnemyMaster master, Transform sprites, Func<string, FigureButton> addButton)
    {
        var character = new Character(master, sprites, addButton($"Button (Enemy_{master.Id:D2})"), Nodes[CosmeticRandom.Shared.Next(Nodes.Length)]);
        character.Play(_root, MoveCharacterIterator(character));
        character.Button.Clicked += () =>
        {
            if (!_cover.ActiveSelf)
            {
                character.Play(_root, ShowGalleryIterator(character));
            }
        };
        return character;
    }

    private IEnumerator ShowGalleryIterator(Character character)
    {
        // Whatever was begun while the monster flinches would end up below its page.
        _cover.ActiveSelf = true;
        try
        {
            character.SsCharacter.PlayDamage(Dir.S);
            yield return character.SsCharacter.WaitAnimation();
            character.SsCharacter.PlayWalk(Dir.S);
            yield return _showGallery(character.EnemyId);
        }
        finally
        {
            _cover.ActiveSelf = false;
        }

        character.SsCharacter.PlayWalk(character.Dir);
        yield return MoveCharacterIterator(character);
    }
}
