using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Audio;
using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale.UI;

/// <summary>Adds the game's own controls to windows and pages: they sound, and keys and gamepads press them.</summary>
public static class FrameExtensions
{
    extension(ButtonRow row)
    {
        /// <summary>Adds a button at the right end.</summary>
        /// <param name="label">What it says.</param>
        /// <param name="button">What else presses it; null for nothing.</param>
        /// <param name="clicked">What it does.</param>
        /// <param name="look">What its colour tells.</param>
        public CommonButton Add(string label, GamePad.ButtonType? button, Action clicked, ButtonLook look = default)
        {
            var added = row.Add(label, new CommonButton(), look);
            added.Bind(button, clicked);
            return added;
        }

        /// <summary>Adds a button that leaves the window without doing anything.</summary>
        public CommonButton AddClose(Action close, string? label = null, ButtonLook look = default)
        {
            var added = row.Add(label ?? TermDefinition.Common.Close, GamePad.ButtonType.B, close, look);
            added.Sound = SoundEffects.SystemCancel;
            return added;
        }
    }

    extension(DialogFrame frame)
    {
        /// <summary>Adds a button as wide as the window, below those that were added before.</summary>
        /// <inheritdoc cref="Add(ButtonRow, string, GamePad.ButtonType?, Action, ButtonLook)"/>
        public CommonButton AddButton(string label, GamePad.ButtonType? button, Action clicked, ButtonLook look = default) =>
            frame.AddButtonRow().Add(label, button, clicked, look);

        /// <inheritdoc cref="AddClose(ButtonRow, Action, string?, ButtonLook)"/>
        public CommonButton AddCloseButton(Action close, string? label = null, ButtonLook look = default) =>
            frame.AddButtonRow().AddClose(close, label, look);
    }

    extension(CommonButton button)
    {
        /// <summary>Changes what the button's colour tells.</summary>
        public void SetLook(ButtonLook look) => ButtonFrame.SetLook(button.Object, look);
    }

    extension(RowFrame row)
    {
        /// <summary>Writes a label that may end with a state in brackets. The states of a list stand below each other at the right end.</summary>
        public void SetLabelAndState(string label)
        {
            var bracket = label.IndexOfAny(['(', '（']);
            (row.Label.Content, row.Value.Content) = bracket < 0 ? (label, "") : (label[..bracket].TrimEnd(), label[bracket..]);
            row.Value.Color = row.Value.Content.Contains(TermDefinition.Common.Off, StringComparison.Ordinal) ? Palette.Muted : Palette.Gold;
        }

        /// <summary>Adds a small picture at the right end. Hide its object while it doesn't hold.</summary>
        public Image AddSign(string path)
        {
            var sign = row.AddPicture();
            sign.Sprite = AssetBundleAssetLoader.Load<Sprite>(path);
            return sign;
        }

        /// <summary>Adds a red mark at the right end. Hide it once the row's thing isn't new any more.</summary>
        public QuarnObject AddNewMark()
        {
            var text = row.AddBadge(TermDefinition.Common.New);
            var mark = text.Object.Parent!;
            (text.Color, mark.GetComponent<Panel>()!.Color) = (Palette.Text, Palette.Red);
            return mark;
        }
    }

    extension(ColumnFrame frame)
    {
        /// <summary>Adds a list of items that are only shown.</summary>
        public Selector AddItems<TRow>(Func<RowFrame, TRow> row)
            where TRow : BindingTarget
        {
            var list = frame.AddList(row);
            list.IsReadOnly = true;
            return list.View;
        }

        /// <summary>Adds something that the player switches on and off.</summary>
        public CommonToggle AddSwitch(string label, IPlayList sound) =>
            frame.AddSwitch(label).Object.AddComponent(new CommonToggle { Sound = sound });
    }

    extension(TabRow tabs)
    {
        /// <summary>Adds a tab at the right end.</summary>
        /// <param name="label">What it says.</param>
        /// <param name="button">What else chooses it.</param>
        /// <param name="chosen">Runs when the player comes to this tab.</param>
        public CommonToggle Add(string label, GamePad.DPadButtonType? button, Action chosen)
        {
            var tab = tabs.Add(label).Object.AddComponent(new CommonToggle());
            tab.Bind(button, chosen);
            return tab;
        }
    }
}
