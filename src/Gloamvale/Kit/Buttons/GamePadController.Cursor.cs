using System.Reactive.Subjects;

namespace Pelvane.Gloamvale;

public sealed partial class GamePadController
{
    /// <summary>One direction. It signals at once when it is held, and again and again after a while.</summary>
    public sealed class Cursor
    {
        public const float DefaultFirstRepeatSec = 0.5f;
        public const float DefaultRepeatSec = 0.1f;

        private readonly Subject<Null?> _on = new();
        private float? _onSec;
        private float _repeatSec = DefaultFirstRepeatSec;

        public IObservable<Null?> On => _on;

        /// <summary>Whether the latest signal came only because the direction was still held.</summary>
        internal bool IsRepeating { get; private set; }

        internal void Update(bool pressed)
        {
            if (!pressed)
            {
                _onSec = null;
                return;
            }

            if (_onSec is null || _onSec > _repeatSec)
            {
                IsRepeating = _onSec is not null;
                _repeatSec = IsRepeating ? DefaultRepeatSec : DefaultFirstRepeatSec;
                _onSec = 0;
                _on.OnNext(null);
            }

            _onSec += Time.DeltaTime;
        }
    }
}
