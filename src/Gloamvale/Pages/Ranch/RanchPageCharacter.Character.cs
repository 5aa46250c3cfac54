/*
 * Holds one monster's state on the field: its exact place, its cell, its direction and the one
 * routine that drives it. The enclosing class picks a cell through HeadFor, and WalkToNode then
 * covers the way frame by frame. UpdatePosition moves sprite and button together, so clicks keep
 * meeting the monster.
 */
using System.Collections;
using System.Numerics;
using InGame;
using Pelvane.Gloamvale.Pages.Home;

namespace Pelvane.Gloamvale.Pages.Ranch;

internal sealed partial class RanchPageCharacter
{
    /// <summary>One monster, with the button that follows it.</summary>
    private sealed class Character : IDisposable
    {
        /// <summary>In units per second.</summary>
        private const float Speed = 100;

        private Vector2 _place;
        private Routine? _routine;

        public Character(EnemyMaster master, Transform sprites, FigureButton button, NodePosition node)
        {
            (EnemyId, Button, Node) = (master.Id, button, node);
            SsCharacter = SSCharacter.Create(CharacterType.HomeEnemy, master.ImageId, sprites);
            UpdatePosition(node.ToVector(StartPosition));
        }

        public int EnemyId { get; }

        public SSCharacter SsCharacter { get; }

        public FigureButton Button { get; }

        /// <summary>Where it looks.</summary>
        public Dir Dir { get; private set; } = Dir.S;

        /// <summary>The cell on which it stands, or to which it walks.</summary>
        public NodePosition Node { get; private set; }

        /// <summary>
        /// The next choice of a cell leaves this one out unless it is the sole neighbour, so the
        /// monster doesn't pace to and fro.
        /// </summary>
        public NodePosition PreviousNode { get; private set; }

        /// <summary>Drops what it was doing for something else.</summary>
        public void Play(QuarnBehaviour root, IEnumerator routine)
        {
            // Two routines at once would both move and animate the figure.
            _routine?.Stop();
            _routine = root.StartRoutine(routine);
        }

        public void HeadFor(NodePosition next)
        {
            (PreviousNode, Node) = (Node, next);
            // Measured from the exact place, which may lie between cells, not from the cell being
            // left.
            Dir = Walking.GetDirection(_place, next.ToVector(StartPosition));
            SsCharacter.PlayWalk(Dir);
        }

        public IEnumerator WalkToNode()
        {
            var goal = Node.ToVector(StartPosition);
            while (_place != goal)
            {
                var (way, step) = (goal - _place, Speed * Time.DeltaTime);
                // The last step lands exactly on the goal, which the loop's comparison needs. At
                // 0.02 seconds a frame the step is 2 units, so with 1.5 left the monster is put on
                // the goal instead of past it.
                UpdatePosition(way.Length() <= step ? goal : _place + Vector2.Normalize(way) * step);
                yield return null;
            }
        }

        public void Dispose()
        {
            // Stopped first, so that the routine can't move a button or sprite that is gone.
            _routine?.Stop();
            Button.Object.Destroy();
            SsCharacter.Dispose();
        }

        private void UpdatePosition(Vector2 place)
        {
            _place = place;
            SsCharacter.Place(place);
            Button.Place = place;
        }
    }
}
