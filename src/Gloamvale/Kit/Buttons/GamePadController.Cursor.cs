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

        internal void Update(bool pressed)
        {
            if (!pressed)
            {
                _onSec = null;
                return;
            }

            if (_onSec is null || _onSec > _repeatSec)
            {
                _repeatSec = _onSec is null ? DefaultFirstRepeatSec : DefaultRepeatSec;
                _onSec = 0;
                _on.OnNext(null);
            }

            _onSec += Time.DeltaTime;
        }
    }
}
